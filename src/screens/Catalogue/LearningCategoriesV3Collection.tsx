import { ROUTES } from '@/constants/routes';
import { Catalogue } from './Catalogue';

/** The Learning tab of most companies: categories with their lessons and collections. */
export default function LearningCategoriesV3Collection() {
  return (
    <Catalogue
      lists={{ products: 'categories_products', skills: 'categories_skills', brands: 'brands' }}
      lessonsRoute={ROUTES.APP.LEARNING.LESSONSV3COLLECTION}
      reportedAs="learning_view"
      typeCollection
    />
  );
}
