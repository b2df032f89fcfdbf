import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { CategoryDetails } from './CategoryDetails';

const { LEARNINGV3DETAILSPARENT, LESSONSV3COLLECTION } = ROUTES.APP.LEARNING;

/** A group of categories, opened from the Learning tab. */
export default function LearningCategoriesDetailsParent() {
  return (
    <CategoryDetails
      {...useParams(LEARNINGV3DETAILSPARENT)}
      lists={{ products: 'categories_products', skills: 'skills', brands: 'brands' }}
      lessonsRoute={LESSONSV3COLLECTION}
    />
  );
}
