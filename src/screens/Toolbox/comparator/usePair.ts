import { useState } from 'react';
import type { FoundProduct } from '@/components/Learning/useListedProducts';

export type Slot = 'one' | 'two';
export type Pair = Record<Slot, FoundProduct | null>;

/** The two products, which are chosen one after the other. */
export function usePair() {
  const [pair, setPair] = useState<Pair>({ one: null, two: null });
  const next: Slot = pair.one ? 'two' : 'one';
  return {
    pair,
    /** The slot to fill next; null if both have a product. */
    openSlot: pair[next] ? null : next,
    put: (slot: Slot, product: FoundProduct | null) =>
      setPair((held) => ({ ...held, [slot]: product })),
  };
}
