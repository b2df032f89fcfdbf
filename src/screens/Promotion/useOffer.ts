import { offersOn } from '@/records/promo';
import { selectLaunch } from '@/state/auth/selectors';
import { useProduct } from '@/state/products/useProduct';
import { useAppSelector } from '@/state/store';

/** What is offered on a product: the offer of this id, or else the last. */
export function useOffer(idproduct: number, idPromo?: number) {
  const product = useProduct(idproduct);
  const promotions = useAppSelector((state) => selectLaunch(state).promotions);
  const offers = offersOn(promotions, idproduct);
  const wanted = idPromo && offers.find((offer) => offer.idPromo === idPromo);
  return { product, offers, offer: wanted || offers.at(-1) };
}
