import type { RawCatalogue, RawCollection } from '@/records/catalogue';
import type { RawLessonPage } from '@/records/lessonPage';
import type { RawLaunchProduct } from '@/records/product';
import type { RawProductPage } from '@/records/productPage';

/** How a column keeps its field: as it is or as JSON text. */
export type ColumnKind = 'number' | 'string' | 'json';

/**
 * All tables cache server data. Raise the version when a table changes: tables of another version
 * are dropped, and the next answers fill the new ones.
 */
export const schema = {
  name: 'QuorvelDB',
  version: 9,
  tables: {
    product: {
      idproduct: 'number',
      ean: 'json',
      brand: 'json',
      product: 'json',
      promos: 'json',
      description: 'string',
      /** Brand and name without accents and capitals, for the search. */
      words: 'string',
      pictograms: 'json',
      labels_comment: 'json',
      score: 'json',
      comment: 'json',
      comments: 'json',
      datasheet: 'json',
      others: 'json',
      lessons: 'json',
    },
    /** Lessons, as sent with their own page or their product's page. */
    lesson: { page: 'json' },
    /** A row for each list of the catalogue. */
    categories: { entries: 'json' },
  },
} as const satisfies {
  name: string;
  version: number;
  tables: Record<string, Record<string, ColumnKind>>;
};

/**
 * The catalogue with an extra list of all collections, those of products first. They are deep
 * inside its categories, which may be megabytes: too much to read at a tap.
 */
export type StoredCatalogue = RawCatalogue & { collections: RawCollection[] };

/** The catalogue's lists, as the server sends them. */
export type CatalogueList = keyof RawCatalogue;

export type StoredList = keyof StoredCatalogue;

export const catalogueListNames = [
  'novelty',
  'products_parents',
  'products',
  'categories_products_parents',
  'categories_products',
  'categories_skills',
  'skills_parents',
  'skills',
  'brands',
  'collections',
] as const satisfies StoredList[];

/** `id` is the row's key, made from the server's id: see `rowKey`. */
type Row<Fields> = { id: string } & Fields;

type PageOnly = Omit<RawProductPage, 'idproduct' | 'brand' | 'product' | 'description'>;

/**
 * A product from the launch or from its own page. Fields that only the page has are null until it
 * has been opened. `brand` is a name in the launch, and a record on the page.
 */
export type ProductModel = Row<
  {
    idproduct: number;
    brand: RawLaunchProduct['brand'] | RawProductPage['brand'] | null;
    product: RawLaunchProduct | RawProductPage['product'] | null;
    description: string | null;
    words: string;
  } & { [Field in keyof PageOnly]: PageOnly[Field] | null }
>;

/** `id` is the list's name. */
export type CategoriesModel = Row<{ entries: StoredCatalogue[StoredList] }>;

type LessonModel = Row<{ page: RawLessonPage }>;

export type Tables = {
  product: ProductModel;
  categories: CategoriesModel;
  lesson: LessonModel;
};

export type TableName = keyof Tables;

export const tableNames = Object.keys(schema.tables) as TableName[];

/** A table's columns without `id`. */
export function columnsOf(table: TableName): [name: string, kind: ColumnKind][] {
  return Object.entries(schema.tables[table]);
}
