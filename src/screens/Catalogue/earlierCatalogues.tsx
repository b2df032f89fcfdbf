import { ROUTES } from '@/constants/routes';
import { Catalogue } from './Catalogue';

/*
 * Earlier versions of the Learning tab. No route uses them; to bring one back for a company, add a
 * line to `learningTabRoute`.
 */

const { LEARNINGV2DETAILS, LESSONS, LESSONSV3COLLECTION } = ROUTES.APP.LEARNING;

const plain = { products: 'products', skills: 'skills', brands: 'brands' } as const;

export function LearningCategories() {
  return <Catalogue lists={plain} lessonsRoute={LESSONS} reportedAs="learning_view" />;
}

export function LearningCategoriesV2() {
  return (
    <Catalogue
      lists={{ products: 'products_parents', skills: 'skills_parents', brands: 'brands' }}
      lessonsRoute={LESSONS}
      parentRoute={LEARNINGV2DETAILS}
      reportedAs="learning_view"
    />
  );
}

export function LearningCategoriesV3() {
  return <Catalogue lists={plain} lessonsRoute={LESSONSV3COLLECTION} reportedAs="learning_view" />;
}
