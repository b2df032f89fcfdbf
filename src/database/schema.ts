import type { RawCatalogue, RawCollection } from '@/records/catalogue';
import type { RawLessonPage } from '@/records/lessonPage';
import type { RawLaunchProduct } from '@/records/product';
import type { RawProductPage } from '@/records/productPage';

/** How a column keeps its field: as it is or as JSON text. */
export type ColumnKind = 'number' | 'string' | 'json';

/**
 * Everything in here is a cache of server data. Raise the version when a table changes: a file of
 * another version is thrown away and filled anew by the next answers.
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
      /** Brand and name without accents and capitals, by which it is searched. */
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
    /** What the page of a lesson, or of its product, told of it. */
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
 * The catalogue with all its collections, those of products first. In it they lie deep in its
 * categories, which are megabytes for a large company: too much to read at a tap.
 */
export type StoredCatalogue = RawCatalogue & { collections: RawCollection[] };

/** The lists of categories. */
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

/** `id` is the row's own key, made from the server's id: the same block keeps it for good. */
type Row<Fields> = { id: string } & Fields;

type PageOnly = Omit<RawProductPage, 'idproduct' | 'brand' | 'product' | 'description'>;

/**
 * A product that the launch or a product page brought. What only a page tells is null until the
 * page was opened once; the launch gives the brand's name, the page its whole record.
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
