import { lessonOf } from '@/components/Learning/rows';
import { LEARNING_CATEGORIES } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import type { RawCatalogueItem, RawCollection } from '@/records/catalogue';
import { fanalytics } from '@/services/analytics';

const { DETAILS, DETAILSCOLLECTION } = ROUTES.APP.LEARNING;

interface Place {
  section?: string | undefined;
  idCategoryStore?: string | null | undefined;
}

const idText = (id: number | undefined) => (id ? String(id) : null);

/** Opens a product of a category, and tells the reports of the tap and of where it was made. */
export function openProduct(item: RawCatalogueItem, { section, idCategoryStore }: Place) {
  const idlesson = lessonOf(item);
  const ids = { id_lesson: idText(idlesson), id_product: idText(item.idproduct) };
  const isBrand = section === LEARNING_CATEGORIES.BRANDS;
  const view = isBrand ? 'brand_view' : 'categorie_view';
  go(DETAILS, { idproduct: item.idproduct, idlesson, product: item });
  fanalytics.logEvent('lesson_view', { screen: view, id_menu: 'lesson_view', ...ids });
  fanalytics.logEvent(idlesson ? 'lesson_view' : 'product_view', {
    screen: view,
    id_menu: view,
    ...ids,
    ...(!isBrand && { idcategory_store: idCategoryStore || null }),
  });
}

export function openCollection(dataCollection: RawCollection) {
  fanalytics.logEvent('collection_view', {
    screen: 'learning_view',
    id_collection: idText(dataCollection.idcollection),
  });
  go(DETAILSCOLLECTION, { dataCollection });
}
