import { createCategories } from '@/database/dbOperation';
import type { CatalogueAnswer } from '@/records/catalogue';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

interface ProductsData {
  /** Quizzes left half done: this device holds the only copy. */
  savedQuizz: unknown[];
}

const operation = operations<ProductsData>();

export const products = createDomain(
  {
    data: { savedQuizz: [] } as ProductsData,
    // An unfinished quiz can be finished from another account of the same person.
    outlives: ({ savedQuizz }, isSamePerson) => (isSamePerson ? { savedQuizz } : {}),
  },
  {
    /** Keeps nothing here: the catalogue screens follow the local table `categories`. */
    getCategories: operation<void, CatalogueAnswer>({
      type: 'products/get_categories',
      route: '/Categories/categories',
      after: ({ data }) => createCategories(data.response),
    }),
    /** Takes a lesson off the member's list. */
    deleteLessonsTodos: operation<{ idlesson: number }>({
      type: 'products/delete_lessons_todos',
      route: '/LessonsTodos/delete',
      changes: true,
    }),
  },
);
