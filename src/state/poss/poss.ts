import { type PosAnswer, type PosDetail, posDetailGenerator } from '@/records/pos';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

/** A cache of shops. */
interface PossData {
  /** The shop last asked for. */
  pos: PosDetail | null;
}

const operation = operations<PossData>();

export const poss = createDomain(
  'poss',
  { data: { pos: null } as PossData },
  {
    getPos: operation<{ idstore_pos: number }, PosAnswer>({
      type: 'poss/get_pos',
      latestOnly: true,
      route: '/Pos/getV2',
      body: ({ idstore_pos }) => ({ idstore_pos }),
      apply(_slice, { data }) {
        const pos = posDetailGenerator(data);
        return pos ? { data: { pos } } : {};
      },
    }),
  },
);
