import type { QuizAnswer, QuizResultAnswer } from '@/records/quiz';
import { operations, type Surroundings } from '@/state/framework/operation';
import type { ProductsData, SavedQuiz } from './data';

const operation = operations<ProductsData>();

type Run = Pick<SavedQuiz, 'answers' | 'durations'> & { idquizz: number };

const without = ({ savedQuizz }: ProductsData, idquizz: number) =>
  savedQuizz.filter(({ id }) => id !== idquizz);

/** A run that is kept must be there after whatever happens next, and one that was sent must not. */
const atOnce = (_: unknown, { save }: Pick<Surroundings<ProductsData>, 'save'>) => save();

export const quizOperations = {
  getQuiz: operation<{ idquizz: number }, QuizAnswer>({
    type: 'products/get_quiz',
    route: '/Quizzes/get',
  }),

  submitQuiz: operation<Run & { idlesson?: number }, QuizResultAnswer>({
    type: 'products/submit_quiz',
    route: '/Quizzes/submit',
    changes: true,
    apply: ({ data }, { args: { idquizz } }) => ({
      data: { savedQuizz: without(data, idquizz), catalogueAt: null },
    }),
    after: atOnce,
  }),

  /** Keeps a run on this device, to go on with it later. */
  saveQuiz: operation<Run & Pick<SavedQuiz, 'step' | 'page'>>({
    type: 'products/save_quiz',
    apply: ({ data }, { args: { idquizz, ...run } }) => ({
      data: { savedQuizz: [...without(data, idquizz), { id: idquizz, ...run }] },
    }),
    after: atOnce,
  }),
};
