import type { PosAnswer } from '@/records/pos';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

/** A cache of shops. */
interface PossData {
  /** The shop last loaded. */
  pos: PosAnswer | null;
}

const operation = operations<PossData>();

export const poss = createDomain(
  { data: { pos: null } as PossData },
  {
    getPos: operation<{ idstore_pos: number }, PosAnswer>({
      type: 'poss/get_pos',
      latestOnly: true,
      route: '/Pos/getV2',
      apply: (_slice, { data }) => ({ data: { pos: data } }),
      refuse: () => ({ data: { pos: null } }),
    }),
  },
);
