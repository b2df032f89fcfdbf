import type { Section } from '@/components/Learning/useSections';
import { LEARNING_CATEGORIES } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import type { RawCatalogueCategory } from '@/records/catalogue';
import { fanalytics } from '@/services/analytics';

const { PRODUCTS, BRANDS } = LEARNING_CATEGORIES;
const { LESSONSV3, LESSONSV3COLLECTION } = ROUTES.APP.LEARNING;

const from = { screen: 'profil_view', id_menu: 'profil_view' };

/** The lessons of a category or brand; `isPlain`: the company lists them without collections. */
export function openFromProfile(entry: RawCatalogueCategory, section: Section, isPlain: boolean) {
  const lessons = { productsList: entry, title: entry.name };
  if (section === BRANDS) {
    const id_brand = String(entry.idbrand);
    go(LESSONSV3, { ...lessons, idCategoryStore: id_brand, section: BRANDS });
    fanalytics.logEvent('learning_brand_event', { ...from, id_brand });
    return;
  }
  const id = String(entry.idcategory);
  if (section === PRODUCTS && !isPlain) {
    go(LESSONSV3COLLECTION, { ...lessons, idCategoryStore: id, section: 'category' });
  } else go(LESSONSV3, { ...lessons, idCategoryStore: id });
  fanalytics.logEvent('learning_category_event', { ...from, idcategory_store: id, idcategory: id });
}
