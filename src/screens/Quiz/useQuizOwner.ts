import { useLesson, useProduct } from '@/state/products/useProduct';

type Owner = { idlesson?: number | undefined; idproduct?: number | undefined };

/** What a quiz is about, as its pages show it: the product, else the lesson. */
export function useQuizOwner({ idlesson, idproduct }: Owner, title: string | undefined) {
  const lesson = useLesson(idlesson);
  const product = useProduct(idproduct);
  return {
    lesson,
    product,
    name: product?.name ?? lesson?.name ?? title,
    brand: product ? product.brand.name || lesson?.brand?.name : undefined,
    pictures: product?.images ?? [lesson?.illustration ?? ''].filter(Boolean),
  };
}
