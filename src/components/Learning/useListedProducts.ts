import type { RawProduct } from '@/records/product';
import { list } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import type { ListedProduct } from './ProductCard';

export type FoundProduct = ListedProduct & Pick<RawProduct, 'idproduct_template'>;

/** Products as the server finds them, with the names of their brands. */
export function useListedProducts(products: readonly RawProduct[]): FoundProduct[] {
  const brands = useAppSelector((state) => selectLaunch(state).brands);
  const names = new Map(list(brands).map(({ id, name }) => [id, name]));
  return products.map(({ idlesson, idbrand, ...product }) => ({
    ...product,
    idbrand,
    brand: names.get(idbrand ?? Number.NaN) ?? '',
    lessons: list(idlesson).map((id) => ({ idlesson: id })),
  }));
}
