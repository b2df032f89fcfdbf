import { ROUTES } from '@/constants/routes';
import { Catalogue } from './Catalogue';

/** The Learning tab of companies that group their categories. */
export default function LearningCategoriesV3Parents() {
  return (
    <Catalogue
      lists={{ products: 'products_parents', skills: 'skills_parents', brands: 'brands' }}
      lessonsRoute={ROUTES.APP.LEARNING.LESSONSV3}
      parentRoute={ROUTES.APP.LEARNING.LEARNINGV3DETAILSPARENT}
      reportedAs="learning_parent_view"
    />
  );
}
