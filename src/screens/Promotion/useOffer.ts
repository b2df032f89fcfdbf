import { offersOn } from '@/records/promo';
import { selectLaunch } from '@/state/auth/selectors';
import { useProduct } from '@/state/products/useProduct';
import { useAppSelector } from '@/state/store';

/** What is offered on a product. */
export function useOffer(idproduct: number) {
  const product = useProduct(idproduct);
  const promotions = useAppSelector((state) => selectLaunch(state).promotions);
  const offers = offersOn(promotions, idproduct);
  return { product, offers, offer: offers.at(-1) };
}
