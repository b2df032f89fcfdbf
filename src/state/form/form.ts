import type { FormAnswer, FormListAnswer, RawForm } from '@/records/form';
import { list, textOf } from '@/records/values';
import { REFUSED, toFailure } from '@/services/failure';
import { createAction } from '@/state/framework/createAction';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';
import { isSame } from '@/utils/isSame';

export interface ReviewDraft {
  /** Stars given. 0: not rated yet. */
  rate: number;
  comment: string | null;
  labels: readonly number[];
}

/** Texts not sent yet. Those of the toolbox have the fields of their requests. */
export interface Drafts {
  /** A message to the company. */
  contact: { subject: string; message: string };
  /** A form for the colleagues in `idmember`. */
  form: { name: string; url: string; idmember: readonly number[] };
  /** Unpublished reviews, by the key that `useDraft` gives them. */
  reviews: Readonly<Record<string, ReviewDraft | undefined>>;
}

interface FormData {
  /** A cache of the newest forms. */
  forms: RawForm[];
  /**
   * Drafts by member id, so that a message to one company never appears at another. The device has
   * the only copy.
   */
  drafts: Readonly<Record<number, Drafts>>;
  /** Number of forms created. A change reloads the list. */
  created: number;
  /** The last form sent without an answer, and the ids of the forms that existed `before` it. */
  unanswered: { form: Drafts['form']; before: readonly number[] } | null;
}

export const noDrafts: Drafts = {
  contact: { subject: '', message: '' },
  form: { name: '', url: '', idmember: [] },
  reviews: {},
};

const SEEN_AT_FIRST = 10;

const operation = operations<FormData>();

const keepUnanswered = operation<NonNullable<FormData['unanswered']>>({
  type: 'form/keepUnanswered',
  apply: (_slice, { args }) => ({ data: { unanswered: args } }),
});

export const form = createDomain(
  {
    data: { forms: [], drafts: {}, created: 0, unanswered: null } as FormData,
    outlives: ({ drafts, unanswered }, isSamePerson) =>
      isSamePerson ? { drafts, unanswered } : {},
  },
  {
    getAll: operation<{ offset?: number; limit?: number } | undefined, FormListAnswer>({
      type: 'form/show',
      route: '/Forms/getList',
      apply: (_slice, { args, data }) =>
        args?.offset ? {} : { data: { forms: list(data.response.forms).slice(0, SEEN_AT_FIRST) } },
    }),

    get: operation<{ idform: number }, FormAnswer>({ type: 'form/get', route: '/Forms/get' }),

    create: operation<Drafts['form']>({
      type: 'form/create',
      route: '/Forms/create',
      changes: true,
      mayBeEmpty: true,
      /**
       * After a try without an answer, first looks for the form: colleagues must not get it twice.
       */
      async run({ args, token, post, slice, dispatch }) {
        const identity = { authentification_token: await token() };
        const { forms, unanswered } = slice().data;
        // Request the list: the cached one may lack forms that look the same but went to others.
        const answer = await post<FormListAnswer>(identity, '/Forms/getList').catch((error) => {
          // A server that refuses the list may still accept the form.
          if (toFailure(error).code !== REFUSED) throw error;
        });
        const newest = answer ? list(answer.response?.forms) : forms;
        // Compare the contents: a draft taken over from another tab is a copy.
        if (unanswered && isSame(unanswered.form, args)) {
          const hasArrived = newest.some(
            ({ idform, name, url }) =>
              !unanswered.before.includes(idform) &&
              textOf(name).trim() === args.name.trim() &&
              textOf(url).trim() === args.url.trim(),
          );
          if (hasArrived) return;
        } else {
          const before = newest.map(({ idform }) => idform);
          dispatch(createAction(keepUnanswered.type)({ form: args, before }));
        }
        await post({ ...identity, ...args });
      },
      apply: ({ data }) => ({ data: { created: data.created + 1, unanswered: null } }),
    }),

    keepUnanswered,

    keepDraft: operation<{ idmember: number; draft: Partial<Drafts> }>({
      type: 'form/keepDraft',
      apply({ data: { drafts } }, { args: { idmember, draft } }) {
        const own = { ...noDrafts, ...drafts[idmember], ...draft };
        return { data: { drafts: { ...drafts, [idmember]: own } } };
      },
    }),
  },
);
