import { useCollection } from '@/database/useRows';
import { useLesson, useProduct } from '@/state/products/useProduct';
import type { Shared } from './useSharing';

/** Name of what is shared, as on the previous page: a lesson has the name of its product. */
export function useSharedName(shared: Shared): { name?: string; brandName?: string } {
  const isCollection = 'idcollection' in shared;
  const lesson = useLesson(isCollection ? undefined : shared.idlesson);
  const collection = useCollection(isCollection ? shared.idcollection : undefined);
  const product = useProduct(shared.idproduct);
  if (isCollection) return { name: collection?.title };
  const brandName = product?.brand.name || lesson?.brand?.name;
  return { name: product?.name ?? lesson?.name, brandName };
}
