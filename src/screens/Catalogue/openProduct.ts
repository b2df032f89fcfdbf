import { lessonOf } from '@/components/Learning/rows';
import { LEARNING_CATEGORIES } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import type { RawCatalogueItem } from '@/records/catalogue';
import { fanalytics, toParam } from '@/services/analytics';

export interface Origin {
  /** The screen's name in the analytics, if it differs from the section's. */
  reportedAs?: string;
  section?: string | undefined;
  idCategoryStore?: string | null | undefined;
}

/** Opens a product of a category, and reports where it was tapped. */
export function openProduct(item: RawCatalogueItem, origin: Origin) {
  const { section, idCategoryStore, reportedAs } = origin;
  const idlesson = lessonOf(item);
  const ids = { id_lesson: toParam(idlesson), id_product: toParam(item.idproduct) };
  const isBrand = section === LEARNING_CATEGORIES.BRANDS;
  const view = isBrand ? 'brand_view' : 'categorie_view';
  go(ROUTES.APP.LEARNING.DETAILS, { idproduct: item.idproduct, idlesson, product: item });
  fanalytics.logEvent('lesson_view', {
    screen: reportedAs ?? view,
    id_menu: 'lesson_view',
    ...ids,
  });
  fanalytics.logEvent(idlesson ? 'lesson_view' : 'product_view', {
    screen: view,
    id_menu: view,
    ...ids,
    ...(!isBrand && { idcategory_store: idCategoryStore || null }),
  });
}
