import { useState } from 'react';
import { useBackOnline } from '@/components/common/useBackOnline';
import { type FoundProduct, useListedProducts } from '@/components/Learning/useListedProducts';
import { productsByEan } from '@/database/filters';
import { useRows } from '@/database/useRows';
import type { ProductListAnswer } from '@/records/productPage';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import type { Failed } from '@/state/framework/operation';
import { usePages } from '@/state/usePages';
import { useDebounce } from '@/utils/useDebounce';

/** The result for the last code scanned or typed. */
export type Scan = { ean: string } & (
  | { status: 'asking' | 'unknown' }
  | { status: 'found'; product: FoundProduct }
  | { status: 'failed'; fault: Failed }
);

/** Time to move the camera to the next label. */
const MOVE_MS = 700;

/** Removes the spaces in a number: barcodes print it in groups. */
const codeOf = (text: string) => (/^[\d\s]+$/.test(text) ? text.replace(/\s/g, '') : text.trim());

/**
 * Finds the product of a code, at once if it is stored on the device. The server is always asked,
 * so that the product's page is complete when it opens.
 */
export function useScan() {
  const [ean, setEan] = useState('');
  const [isMoving, setIsMoving] = useState(false);
  const endMove = useDebounce(() => setIsMoving(false), MOVE_MS);
  const answer = usePages(
    actions.products.getScannedProduct,
    ({ response }: Partial<ProductListAnswer>) => list(response),
    { keyOf: ({ idproduct }) => idproduct },
  );
  const { fault, status, items, load, more, clear } = answer;
  const isAsking = status === 'loading';
  const stored = useRows('product', productsByEan(ean));
  const known = stored.rows[0]?.product ?? (isAsking ? undefined : items[0]?.product);
  const [product] = useListedProducts(known ? [known] : []);
  useBackOnline(() => fault && more());

  function scan(): Scan | null {
    if (!ean || stored.isLoading) return null;
    if (product) return { ean, status: 'found', product };
    if (isAsking) return { ean, status: 'asking' };
    return fault ? { ean, status: 'failed', fault } : { ean, status: 'unknown' };
  }

  return {
    scan: scan(),
    /** True while a code is shown and shortly afterwards: the camera's codes are ignored. */
    ignoresCamera: ean !== '' || isMoving,
    lookUp(text: string) {
      const code = codeOf(text);
      if (!code) return;
      setEan(code);
      void load({ ean: code });
    },
    reset() {
      setEan('');
      clear();
      setIsMoving(true);
      endMove();
    },
  };
}
