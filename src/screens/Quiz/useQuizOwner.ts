import { useCollection } from '@/database/useRows';
import type { ParamsOf } from '@/navigation/params';
import { useLesson, useProduct } from '@/state/products/useProduct';

type Owner = Pick<ParamsOf<'quiz_view'>, 'idlesson' | 'idproduct' | 'idcollection'>;

/**
 * Name, brand and pictures of what a quiz is about: the product, or else the lesson or collection.
 */
export function useQuizOwner(owner: Owner, title: string | undefined) {
  const lesson = useLesson(owner.idlesson);
  const product = useProduct(owner.idproduct);
  const collection = useCollection(owner.idcollection);
  // Prefer the collection's picture: the lesson loads later, and the picture would change.
  const picture = collection?.picture || lesson?.illustration;
  return {
    lesson,
    product,
    name: product?.name ?? lesson?.name ?? title,
    brand: product ? product.brand.name || lesson?.brand?.name : undefined,
    pictures: product?.images ?? (picture ? [picture] : []),
  };
}
