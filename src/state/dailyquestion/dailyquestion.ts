import type { DailyQuestionAnswer, Given } from '@/records/question';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

const operation = operations<object>();

export const dailyquestion = createDomain(
  { data: {} },
  {
    getDailyQuestion: operation<void, DailyQuestionAnswer>({
      type: 'dailyquestion/getDailyQuestion',
      route: '/Question/get',
      mayBeEmpty: true,
    }),

    dailyquestionViewed: operation<{ idquizz_question: number }>({
      type: 'dailyquestion/dailyquestionViewed',
      route: '/Question/view',
      mayBeEmpty: true,
      changes: true,
    }),

    dailyQuestionSubmit: operation<{ idquizz_question: number; answers: Given }>({
      type: 'dailyquestion/dailyQuestionSubmit',
      route: '/Question/submit',
      changes: true,
      mayBeEmpty: true,
    }),
  },
);
