import type { Section } from '@/components/Learning/useSections';
import { LEARNING_CATEGORIES } from '@/constants/enums';
import type { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import type { RawCatalogueCategory } from '@/records/catalogue';
import { fanalytics, toParam } from '@/services/analytics';
import { REPORTS } from './sections';

export type LessonsRoute = (typeof ROUTES.APP.LEARNING)[
  | 'LESSONS'
  | 'LESSONSV3'
  | 'LESSONSV3COLLECTION'];

export function reportCard(
  section: Section,
  screen: string,
  { idcategory_store, idbrand }: { idcategory_store?: number; idbrand?: number },
) {
  fanalytics.logEvent(REPORTS[section].card, {
    screen,
    idcategory_store: toParam(idcategory_store),
    id_brand: section === LEARNING_CATEGORIES.BRANDS ? toParam(idbrand) : null,
  });
}

/** Opens the lessons of a category or a brand. */
export function openLessons(route: LessonsRoute, item: RawCatalogueCategory, section: Section) {
  go(route, {
    productsList: item,
    title: item.name,
    idCategoryStore: String(item.idcategory_store ?? item.idbrand ?? ''),
    section,
  });
}
