import type { Answer } from '@/records/answer';
import type { RawParentCategory } from '@/records/category';
import type { RawOtherGroup } from '@/records/others';
import type { RawPrice } from '@/records/product';

/** A product as the catalogue lists it, with its lessons (an empty list when it has none). */
export type RawCatalogueItem = {
  idproduct: number;
  idbrand: number | null;
  name: string;
  brand: string;
  picture: string;
  lifestyle_picture?: string[];
  rating: number | null;
  lessons: { idlesson: number }[];
  isCompleted?: boolean;
  /** Shown by the lesson page until the product's own answer is there. */
  description?: string;
  prices?: RawPrice[];
};

type RawCollectionStep =
  { type: 'VIDEO'; idvideo: number; video: string } | { type: 'QUIZZ'; idquizz: number };

export type RawCollection = {
  idcollection: number;
  title: string;
  /** What the collection is about, in Markdown. */
  description: string;
  picture: string;
  pictures: string[];
  others: RawOtherGroup[];
  collection_likes: number;
  products: RawCatalogueItem[];
  lesson: { idlesson: number; brand: string; steps: RawCollectionStep[] };
  /** Sent with the catalogue, but not with the banners of Home. */
  collections_comments?: number;
  is_collection_liked?: boolean;
  is_collection_todo?: boolean;
};

type RawCatalogueBlock =
  | {
      code: 'products';
      data: { products_lessons: RawCatalogueItem[]; products: RawCatalogueItem[] };
    }
  | { code: 'collections'; data: RawCollection[] };

export type RawCatalogueCategory = {
  /** The three ids are the same, and all in use. Brands have `idbrand` as well. */
  id: number;
  idcategory: number;
  idcategory_store: number;
  idbrand?: number;
  name: string;
  logo: string;
  color: string;
  lessons_complete: number;
  lessons_available: number;
  lessons_quizz_available: number;
  products_available: number;
  lessons: { idlesson: number }[];
  products_lessons: RawCatalogueItem[];
  products: RawCatalogueItem[];
  blocks?: RawCatalogueBlock[];
};

/** The whole catalogue. The `categories_…` lists hold the same categories with their blocks. */
export type RawCatalogue = {
  novelty: RawCatalogueCategory[];
  products: RawCatalogueCategory[];
  skills: RawCatalogueCategory[];
  brands: RawCatalogueCategory[];
  categories_products: RawCatalogueCategory[];
  categories_skills: RawCatalogueCategory[];
  products_parents: RawParentCategory[];
  skills_parents: RawParentCategory[];
  categories_products_parents: RawParentCategory[];
};

export type CatalogueAnswer = Answer<RawCatalogue>;
