/*
 * Reshapes products found by the server into what product cards take, with lesson ids 7 and 8
 * becoming `[{ idlesson: 7 }, { idlesson: 8 }]`.
 */
import type { RawProduct } from '@/records/product';
import { list } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import type { ListedProduct } from './ProductCard';

export type FoundProduct = ListedProduct & Pick<RawProduct, 'idproduct_template'>;

/** Adds the brand names to products that the server has found. */
export function useListedProducts(products: readonly RawProduct[]): FoundProduct[] {
  const brands = useAppSelector((state) => selectLaunch(state).brands);
  // A product without a brand id is looked up as NaN, which matches no ordinary id, so its brand
  // becomes an empty string, as does an unknown one.
  const names = new Map(list(brands).map(({ id, name }) => [id, name]));
  return products.map(({ idlesson, idbrand, ...product }) => ({
    ...product,
    idbrand,
    brand: names.get(idbrand ?? Number.NaN) ?? '',
    lessons: list(idlesson).map((id) => ({ idlesson: id })),
  }));
}
