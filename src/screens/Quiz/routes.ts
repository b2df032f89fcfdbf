import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screens } from '@/navigation/screens';

const { QUIZ } = ROUTES.APP.LEARNING;

export const quizScreens = {
  [QUIZ.RULES]: { component: lazyScreen(() => import('./LearningQuizRules')) },
  [QUIZ.QUESTIONS]: {
    component: lazyScreen(() => import('./LearningQuizQuestions')),
    transition: 'none',
  },
  [QUIZ.RESULT]: {
    component: lazyScreen(() => import('./LearningQuizResult')),
    transition: 'none',
  },
  [QUIZ.SHARE]: {
    component: lazyScreen(() => import('./LearningQuizShare')),
    transition: 'none',
  },
} satisfies Screens;
