import { feedGenerator, type RawFeedBlock } from '@/records/feed';
import type { RawLaunchProduct } from '@/records/product';
import { rowKey } from './filters';
import type { FeedModel } from './schema';

/** A row for each record with a proper id; of several with the same id, the first. */
export function rowsOf<T, Row>(
  records: readonly T[],
  key: (record: T) => string | null,
  row: (record: T, id: string) => Row,
): Row[] {
  const rows = new Map<string, Row>();
  for (const record of records) {
    const id = key(record);
    if (id && !rows.has(id)) rows.set(id, row(record, id));
  }
  return [...rows.values()];
}

export function productRows(products: readonly RawLaunchProduct[]) {
  return rowsOf(
    products,
    (product) => rowKey('product', product.idproduct),
    (product, id) => ({
      id,
      idproduct: product.idproduct,
      brand: product.brand,
      product,
      description: product.description,
    }),
  );
}

export function feedRows(blocks: readonly RawFeedBlock[]): FeedModel[] {
  return rowsOf(
    blocks,
    (block) => rowKey('feed', block.idfeed_block),
    (block, id) => ({ ...feedGenerator(block), id, idfeed_block: block.idfeed_block }) as FeedModel,
  );
}
