import { openPage } from '@/navigation/open/lesson';
import { useOpen } from '@/navigation/open/useOpen';

/** The page of a product: `await openProduct(idproduct)`. */
export function useProductOpening(screen: string) {
  const open = useOpen(screen);
  return (idproduct: number) => open(openPage, { products: [{ idproduct }] });
}
