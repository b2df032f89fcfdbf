import type { RawLaunchProduct } from '@/records/product';
import { normalize } from '@/utils/text';
import { rowKey } from './filters';

/** One row for each valid id. If several records have the same id, the first one counts. */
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

export const wordsOf = (brand: string | undefined, name: string | undefined) =>
  normalize(`${brand ?? ''} ${name ?? ''}`);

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
      words: wordsOf(product.brand, product.name),
    }),
  );
}
