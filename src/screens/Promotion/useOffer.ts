import { offersOn } from '@/records/promo';
import { selectLaunch } from '@/state/auth/selectors';
import { useProduct } from '@/state/products/useProduct';
import { useAppSelector } from '@/state/store';

/** The offers on a product, and the one to show: `idPromo`, or else the last. */
export function useOffer(idproduct: number, idPromo?: number) {
  const product = useProduct(idproduct);
  const promotions = useAppSelector((state) => selectLaunch(state).promotions);
  const offers = offersOn(promotions, idproduct);
  const wanted = idPromo && offers.find((offer) => offer.idPromo === idPromo);
  return { product, offers, offer: wanted || offers.at(-1) };
}
