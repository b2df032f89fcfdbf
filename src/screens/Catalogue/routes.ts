import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screen, Screens } from '@/navigation/screens';

const { LEARNING } = ROUTES.APP;

type Load = Parameters<typeof lazyScreen>[0];

const still = (load: Load): Screen => ({ component: lazyScreen(load), transition: 'none' });

export const catalogueScreens = {
  [LEARNING.LESSONS]: still(() => import('./LearningLessons')),
  [LEARNING.LESSONSV3]: still(() => import('./LearningLessonsV3')),
  [LEARNING.LESSONSV3COLLECTION]: still(() => import('./LearningLessonsV3Collection')),
  [LEARNING.LEARNINGV3PARENTS]: still(() => import('./LearningCategoriesV3Parents')),
  [LEARNING.LEARNINGV3PARENTSCOLLECTION]: still(
    () => import('./LearningCategoriesV3ParentsCollection'),
  ),
  [LEARNING.LEARNINGV3COLLECTION]: still(() => import('./LearningCategoriesV3Collection')),
  [LEARNING.LEARNINGV2DETAILS]: still(() => import('./LearningCategoriesDetails')),
  [LEARNING.LEARNINGV3DETAILSPARENT]: still(() => import('./LearningCategoriesDetailsParent')),
  [LEARNING.SEARCH]: { component: lazyScreen(() => import('./LearningSearch')) },
  [LEARNING.SEARCHV2]: { component: lazyScreen(() => import('./LearningSearchV2')) },
} satisfies Screens;
