import { ROUTES } from '@/constants/routes';
import { type Screens, toCome } from '@/navigation/screens';

export const quizScreens: Screens = {
  [ROUTES.APP.LEARNING.QUIZ.RULES]: toCome,
  [ROUTES.APP.LEARNING.QUIZ.QUESTIONS]: { ...toCome, transition: 'none' },
  [ROUTES.APP.LEARNING.QUIZ.RESULT]: { ...toCome, transition: 'none' },
  [ROUTES.APP.LEARNING.QUIZ.SHARE]: { ...toCome, transition: 'none' },
};
