import { type DailyQuestionAnswer, type Given, hasQuestion } from '@/records/question';
import { createAction } from '@/state/framework/createAction';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

interface Answered {
  idquizz_question: number;
  answers: Given;
}

interface DailyQuestionData {
  /** The unsent answer. The device has the only copy, and the solution has been shown. */
  unsent: Answered | null;
}

const operation = operations<DailyQuestionData>();

const arrived = () => ({ data: { unsent: null } });

const keepAnswer = operation<Answered>({
  type: 'dailyquestion/keep',
  apply: (_, { args }) => ({ data: { unsent: args } }),
});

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

    /** Not used by any screen. */
    dailyquestionViewed: operation<{ idquizz_question: number }>({
      type: 'dailyquestion/dailyquestionViewed',
      route: '/Question/view',
      mayBeEmpty: true,
      changes: true,
    }),

    keepAnswer,

    dailyQuestionSubmit: operation<Answered>({
      type: 'dailyquestion/dailyQuestionSubmit',
      route: '/Question/submit',
      changes: true,
      mayBeEmpty: true,
      /** After a try without an answer, first checks whether the question is still open. */
      async run({ args, token, post, slice, dispatch }) {
        const identity = { authentification_token: await token() };
        if (slice().data.unsent?.idquizz_question === args.idquizz_question) {
          const today = await post<DailyQuestionAnswer>(identity, '/Question/get');
          if (!hasQuestion(today?.response)) return;
        } else dispatch(createAction(keepAnswer.type)(args));
        await post({ ...identity, ...args });
      },
      apply: arrived,
    }),
  },
);
