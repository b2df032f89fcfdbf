import { LEARNING_CATEGORIES } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { getBrand, getCategory, getProductCategories } from '@/database/catalogueLookups';
import { go } from '@/navigation/navigate';
import { fanalytics } from '@/services/analytics';

const { LESSONSV3, LESSONSV3COLLECTION } = ROUTES.APP.LEARNING;

/** Opens the lessons of a category of the catalogue. */
export async function openCategory(idcategory_store: number | undefined) {
  const categories = await getProductCategories();
  if (!categories.length) return;
  const id = String(idcategory_store);
  const category = categories.find((entry) => String(entry.idcategory_store) === id);
  if (category) {
    go(LESSONSV3COLLECTION, {
      productsList: category,
      title: category.name,
      idCategoryStore: id,
      section: 'category',
    });
    return;
  }
  fanalytics.logEvent('learning_category_event', {
    screen: 'home_view',
    idcategory_store: id,
    idcategory: id,
    id_menu: 'categorie_view',
  });
  const other = await getCategory(idcategory_store);
  if (!other) return;
  go(LESSONSV3, { productsList: other, title: other.name, idCategoryStore: id });
}

export async function openBrand(idbrand: number | undefined) {
  const brand = await getBrand(idbrand);
  if (!brand) return;
  go(LESSONSV3, {
    productsList: brand,
    title: brand.name,
    idCategoryStore: String(idbrand),
    section: LEARNING_CATEGORIES.BRANDS,
  });
}
