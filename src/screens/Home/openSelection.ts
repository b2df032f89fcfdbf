import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import { list } from '@/records/values';
import { fanalytics } from '@/services/analytics';
import { type Block, productOf } from './blocks/blocks';

/** Opens the products of the member's list. */
export function openPinned({ title, data }: Block<'pined_lesson'>) {
  const idproducts = list(data?.lessons).flatMap((lesson) => productOf(lesson)?.idproduct ?? []);
  go(ROUTES.APP.HOME.SELECTION_PRODUCTS, {
    selection: { title, pinned: true, data: { idproducts } },
  });
}

/** Opens all news of a block on a page of their own. */
export function openNews(selection: Block<'banners'>) {
  fanalytics.logEvent('actuality_event', { screen: 'home_view', id_menu: 'actuality_view' });
  go(ROUTES.APP.HOME.NEWS_BANNER, { selection });
}
