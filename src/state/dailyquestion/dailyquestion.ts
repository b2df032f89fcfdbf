import type { DailyQuestionAnswer, Given } from '@/records/question';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

interface Answered {
  idquizz_question: number;
  answers: Given;
}

interface DailyQuestionData {
  /** Until the server has it, the device holds the only copy: the solution was shown. */
  unsent: Answered | null;
}

const operation = operations<DailyQuestionData>();

const arrived = () => ({ data: { unsent: null } });

export const dailyquestion = createDomain(
  {
    data: { unsent: null } as DailyQuestionData,
    outlives: ({ unsent }, isSamePerson) => (isSamePerson ? { unsent } : {}),
  },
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

    keepAnswer: operation<Answered>({
      type: 'dailyquestion/keep',
      apply: (_, { args }) => ({ data: { unsent: args } }),
    }),

    dailyQuestionSubmit: operation<Answered>({
      type: 'dailyquestion/dailyQuestionSubmit',
      route: '/Question/submit',
      changes: true,
      mayBeEmpty: true,
      apply: arrived,
      refuse: arrived,
    }),
  },
);
