import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { CategoryDetails } from './CategoryDetails';

const { LEARNINGV2DETAILS, LESSONSV3 } = ROUTES.APP.LEARNING;

/** A group of categories, opened from Home. */
export default function LearningCategoriesDetails() {
  return (
    <CategoryDetails
      {...useParams(LEARNINGV2DETAILS)}
      lists={{ products: 'products', skills: 'skills', brands: 'brands' }}
      lessonsRoute={LESSONSV3}
    />
  );
}
