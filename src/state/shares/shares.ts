import type { ShareAnswer, ShareSearchAnswer, ShareType } from '@/records/share';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

const operation = operations<object>();

interface Shared {
  type: ShareType;
  idlesson?: number | null;
  idcollection?: number | undefined;
}

interface Search extends Shared {
  /** Text to search for. Empty: finds everybody. */
  search_string: string;
  /** Only colleagues of this shop. Undefined: the whole company. */
  idstore_pos?: number | undefined;
  offset?: number;
}

/** Lessons and collections that members send to colleagues. */
export const shares = createDomain(
  { data: {}, message: (text) => text.toLowerCase() },
  {
    searchShare: operation<Search, ShareSearchAnswer>({
      type: 'shares/search',
      route: '/Shares/search',
    }),
    createShare: operation<Shared & { idmembers: readonly number[] }, ShareAnswer>({
      type: 'shares/create',
      route: '/Shares/create',
      changes: true,
      mayBeEmpty: true,
    }),
  },
);
