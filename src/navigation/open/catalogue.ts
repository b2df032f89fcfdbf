import { LEARNING_CATEGORIES } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { collectionsOf, getCatalogue, WITH_COLLECTIONS } from '@/database/catalogueLookups';
import type { CatalogueList } from '@/database/schema';
import type { RawCollection } from '@/records/catalogue';
import { list } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { found, type Steps } from './useOpen';

const { DETAILSCOLLECTION, LEARNINGV2DETAILS, LESSONSV3, LESSONSV3COLLECTION } =
  ROUTES.APP.LEARNING;

/** Asked for where the device has none yet. */
async function catalogue<Name extends CatalogueList>({ ask }: Steps, ...lists: [Name, ...Name[]]) {
  const stored = await getCatalogue(...lists);
  return stored ?? found((await ask(actions.products.getCategories())).response);
}

/** By its id, or as the catalogue or a banner holds it. */
export async function toCollection(steps: Steps, known: number | RawCollection) {
  const dataCollection =
    typeof known === 'object'
      ? known
      : found(
          collectionsOf(await catalogue(steps, ...WITH_COLLECTIONS)).find(
            ({ idcollection }) => idcollection === known,
          ),
        );
  steps.go(DETAILSCOLLECTION, { dataCollection });
  steps.log('collection_view', {
    // The reports count those opened on Home with the catalogue's own.
    screen: steps.screen === 'home_view' ? 'learning_view' : steps.screen,
    id_collection: dataCollection.idcollection,
  });
}

/** The lessons of a category of products, else of one of skills. */
export async function toCategory(steps: Steps, idcategory_store: number | undefined) {
  const isIt = (category: { idcategory_store: number }) =>
    category.idcategory_store === idcategory_store;
  const { categories_products, products, skills } = await catalogue(
    steps,
    'categories_products',
    'products',
    'skills',
  );
  const idCategoryStore = String(idcategory_store);
  const category = list(categories_products).find(isIt);
  if (category) {
    steps.go(LESSONSV3COLLECTION, {
      productsList: category,
      title: category.name,
      idCategoryStore,
      section: 'category',
    });
    return;
  }
  steps.log('learning_category_event', {
    idcategory_store,
    idcategory: idcategory_store,
    id_menu: 'categorie_view',
  });
  const plain = found([...list(products), ...list(skills)].find(isIt));
  steps.go(LESSONSV3, { productsList: plain, title: plain.name, idCategoryStore });
}

/** The lessons of a brand. */
export async function toBrand(steps: Steps, idbrand: number | undefined) {
  const { brands } = await catalogue(steps, 'brands');
  const brand = found(list(brands).find((entry) => entry.idbrand === idbrand));
  steps.go(LESSONSV3, {
    productsList: brand,
    title: brand.name,
    idCategoryStore: String(idbrand),
    section: LEARNING_CATEGORIES.BRANDS,
  });
}

/** The categories of a parent category. */
export function toParentCategory(steps: Steps, id: number | undefined) {
  const { products_parents, skills_parents } = selectLaunch(steps.state()).categories;
  const parents = [...list(products_parents), ...list(skills_parents)];
  const item = found(parents.find(({ idcategory }) => idcategory === id));
  steps.go(LEARNINGV2DETAILS, { item });
}
