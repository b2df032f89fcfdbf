import type { DailyQuestionAnswer } from '@/records/question';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

const operation = operations<object>();

interface SubmitArgs {
  idquizz_question: number;
  /** Of a sentence the id in each blank, null where it was left empty. */
  answers: readonly (number | null | readonly number[])[];
}

export const dailyquestion = createDomain(
  { data: {} },
  {
    getDailyQuestion: operation<void, DailyQuestionAnswer>({
      type: 'dailyquestion/getDailyQuestion',
      route: '/Question/get',
    }),

    dailyQuestionSubmit: operation<SubmitArgs>({
      type: 'dailyquestion/dailyQuestionSubmit',
      route: '/Question/submit',
      changes: true,
    }),
  },
);
