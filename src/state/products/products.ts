import { createDomain } from '@/state/framework/domain';
import { catalogueOperations } from './catalogue';
import { commentOperations } from './comments';
import type { ProductsData } from './data';
import { lessonOperations } from './lesson';
import { markOperations } from './marks';
import { quizOperations } from './quiz';

/**
 * Products, lessons, quizzes and reviews. The records of products and lessons are in the local
 * database: see `useProduct` and `useLesson`.
 */
export const products = createDomain(
  {
    data: { savedQuizz: [], published: 0, videos: [] } as ProductsData,
    message: (text) => text.toLowerCase(),
    // An unfinished quiz can be finished from another account of the same person.
    outlives: ({ savedQuizz }, isSamePerson) => (isSamePerson ? { savedQuizz } : {}),
  },
  {
    ...catalogueOperations,
    ...lessonOperations,
    ...markOperations,
    ...commentOperations,
    ...quizOperations,
  },
);
