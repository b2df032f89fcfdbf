import type { QuizAnswer, QuizResultAnswer } from '@/records/quiz';
import { askForLaunch } from '@/state/auth/launch';
import { operations } from '@/state/framework/operation';
import type { ProductsData, SavedQuiz } from './data';
import { remember } from './remember';

const operation = operations<ProductsData>();

type Run = Omit<SavedQuiz, 'id'> & { idquizz: number };
type Sent = Pick<Run, 'idquizz' | 'answers' | 'durations'> & { idlesson?: number };

const without = ({ savedQuizz }: ProductsData, idquizz: number) =>
  savedQuizz.filter(({ id }) => id !== idquizz);

export const quizOperations = {
  getQuiz: operation<{ idquizz: number }, QuizAnswer>({
    type: 'products/get_quiz',
    route: '/Quizzes/get',
  }),

  submitQuiz: operation<Sent, QuizResultAnswer>({
    type: 'products/submit_quiz',
    route: '/Quizzes/submit',
    changes: true,
    apply: ({ data }, { args: { idquizz } }) => ({
      data: { savedQuizz: without(data, idquizz) },
    }),
    // Do this here, not on the result page: the member may leave before it opens.
    after({ args: { idlesson } }, { save, dispatch }) {
      if (idlesson) void remember('donequizzes', idlesson);
      dispatch(askForLaunch());
      return save();
    },
  }),

  /** Saves an unfinished quiz on this device, to continue it later. */
  saveQuiz: operation<Run>({
    type: 'products/save_quiz',
    apply: ({ data }, { args: { idquizz, ...run } }) => ({
      data: { savedQuizz: [...without(data, idquizz), { id: idquizz, ...run }] },
    }),
    // Save at once: the app may be closed at any moment.
    after: (_saved, { save }) => save(),
  }),
};
