import { ROUTES } from '@/constants/routes';
import { Catalogue } from './Catalogue';

/** Groups of categories whose lessons open without collections. No tab shows it. */
export default function LearningCategoriesV3ParentsCollection() {
  return (
    <Catalogue
      lists={{ products: 'products_parents', skills: 'skills_parents', brands: 'brands' }}
      lessonsRoute={ROUTES.APP.LEARNING.LESSONSV3}
      parentRoute={ROUTES.APP.LEARNING.LEARNINGV2DETAILS}
      reportedAs="learning_view"
    />
  );
}
