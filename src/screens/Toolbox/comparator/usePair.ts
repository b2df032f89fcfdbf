import { useState } from 'react';
import type { FoundProduct } from '@/components/Learning/useListedProducts';

export type Place = 'one' | 'two';
export type Pair = Record<Place, FoundProduct | null>;

/** The two products, which are chosen one after the other. */
export function usePair() {
  const [pair, setPair] = useState<Pair>({ one: null, two: null });
  const next: Place = pair.one ? 'two' : 'one';
  return {
    pair,
    /** The place to fill next; null if both have a product. */
    place: pair[next] ? null : next,
    put: (place: Place, product: FoundProduct | null) =>
      setPair((held) => ({ ...held, [place]: product })),
  };
}
