import { ROUTES } from '@/constants/routes';
import type { OpenContext } from '@/navigation/open/useOpen';
import { list } from '@/records/values';
import { type Block, productOf } from './blocks/blocks';

/** Opens the products on the member's list. */
export function toPinned({ go }: OpenContext, { title, data }: Block<'pined_lesson'>) {
  const idproducts = list(data?.lessons).flatMap((lesson) => productOf(lesson)?.idproduct ?? []);
  go(ROUTES.APP.HOME.SELECTION_PRODUCTS, {
    selection: { title, pinned: true, data: { idproducts } },
  });
}

/** Opens the page with all news of a block. */
export function toAllNews({ go, log }: OpenContext, selection: Block<'banners'>) {
  log('actuality_event', { id_menu: 'actuality_view' });
  go(ROUTES.APP.HOME.NEWS_BANNER, { selection });
}
