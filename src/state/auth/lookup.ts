import type { LookupAnswer, RawLookup } from '@/records/lookup';
import { operations } from '@/state/framework/operation';
import type { AuthData } from './data';
import { deviceFacts } from './deviceFacts';

const operation = operations<AuthData>();

export const lookupOperations = {
  /** Finds the company of a code. */
  getStore: operation<{ code_store: string }, RawLookup>({
    type: 'auth/get_store',
    route: '/Store/getV2',
    latestOnly: true,
    async run({ args: { code_store }, post, storage }) {
      const answer = await post<LookupAnswer>({ code_store, ...(await deviceFacts(storage)) });
      return answer.response;
    },
    apply: (_slice, { data: lookup }) => ({ data: { lookup, wantsSignIn: true } }),
    after: ({ data }, { storage }) => storage.set('@loginType', data.code_store?.login ?? ''),
  }),
};
