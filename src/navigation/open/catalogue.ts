import { LEARNING_CATEGORIES } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { getCatalogue, storedCatalogue } from '@/database/catalogueLookups';
import type { StoredCatalogue, StoredList } from '@/database/schema';
import type { RawCatalogue, RawCatalogueCategory, RawCollection } from '@/records/catalogue';
import type { RawParentCategory } from '@/records/category';
import { list } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { ensureFound, type OpenContext } from './useOpen';

const { DETAILSCOLLECTION, LEARNINGV2DETAILS, LESSONSV3, LESSONSV3COLLECTION } =
  ROUTES.APP.LEARNING;

/** Searches the stored catalogue, then the server's: a message may be about something new. */
async function findOrFetch<Name extends StoredList, Thing>(
  { ask }: OpenContext,
  lists: readonly [Name, ...Name[]],
  find: (catalogue: Pick<StoredCatalogue, Name>) => Thing | undefined,
): Promise<Thing> {
  const stored = await getCatalogue(...lists);
  const known = stored && find(stored);
  if (known) return known;
  const { response } = await ask(actions.products.getCategories());
  // Without a `response` the stored catalogue is the latest by now: read it again.
  const latest = response ? storedCatalogue(response) : await getCatalogue(...lists);
  return ensureFound(latest && find(latest));
}

/** Opens a collection, by its id or with its record from the catalogue or a banner. */
export async function toCollection(context: OpenContext, known: number | RawCollection) {
  const dataCollection =
    typeof known === 'object'
      ? known
      : await findOrFetch(context, ['collections'], ({ collections }) =>
          collections.find(({ idcollection }) => idcollection === known),
        );
  context.go(DETAILSCOLLECTION, { dataCollection });
  context.log('collection_view', {
    // The analytics count collections opened on Home as opened in the catalogue.
    screen: context.screen === 'home_view' ? 'learning_view' : context.screen,
    id_collection: dataCollection.idcollection,
  });
}

const categoryIn = (categories: RawCatalogueCategory[], id: number | undefined) =>
  categories.find(({ idcategory_store }) => idcategory_store === id);

const lessonsOf = (category: RawCatalogueCategory) => ({
  productsList: category,
  title: category.name,
  idCategoryStore: String(category.idcategory_store),
});

/**
 * Opens the lessons of a category of products, or else of skills. `isPlain`: without its
 * collections.
 */
export async function toCategory(
  context: OpenContext,
  idcategory_store: number | undefined,
  isPlain = false,
) {
  const lists = ['categories_products', 'products', 'skills'] as const;
  const { category, hasCollections } = await findOrFetch(context, lists, (catalogue) => {
    const whole = !isPlain && categoryIn(list(catalogue.categories_products), idcategory_store);
    const category = whole || plainCategory(catalogue, idcategory_store);
    return category && { category, hasCollections: Boolean(whole) };
  });
  if (hasCollections) {
    context.go(LESSONSV3COLLECTION, { ...lessonsOf(category), section: 'category' });
    return;
  }
  context.log('learning_category_event', {
    idcategory_store,
    idcategory: idcategory_store,
    id_menu: 'categorie_view',
  });
  context.go(LESSONSV3, lessonsOf(category));
}

const plainCategory = (
  { products, skills }: Pick<RawCatalogue, 'products' | 'skills'>,
  id: number | undefined,
) => categoryIn([...list(products), ...list(skills)], id);

/** Opens a category without its collections: messages are about its lessons. */
export async function toPlainCategory(context: OpenContext, id: number | undefined) {
  const lists = ['products', 'skills'] as const;
  const category = await findOrFetch(context, lists, (catalogue) => plainCategory(catalogue, id));
  context.go(LESSONSV3, lessonsOf(category));
}

/** Opens the lessons of a brand. */
export async function toBrand(context: OpenContext, idbrand: number | undefined) {
  const brand = await findOrFetch(context, ['brands'], ({ brands }) =>
    list(brands).find((entry) => entry.idbrand === idbrand),
  );
  context.go(LESSONSV3, {
    ...lessonsOf(brand),
    idCategoryStore: String(idbrand),
    section: LEARNING_CATEGORIES.BRANDS,
  });
}

/** Opens the categories of a parent category, which may be one of skills. */
export function toParentCategory(context: OpenContext, id: number | undefined) {
  const { products_parents, skills_parents } = selectLaunch(context.state()).categories;
  const parentIn = (parents: readonly RawParentCategory[] | undefined) =>
    list(parents).find(({ idcategory }) => idcategory === id);
  const ofProducts = parentIn(products_parents);
  context.go(LEARNINGV2DETAILS, {
    item: ensureFound(ofProducts ?? parentIn(skills_parents)),
    cat: ofProducts ? LEARNING_CATEGORIES.PRODUCTS : LEARNING_CATEGORIES.SKILLS,
  });
}
