/** A category as the launch sends it; brands carry `idbrand`, the others `idcategory_store`. */
export type RawCategory = {
  idcategory_store?: number;
  idbrand?: number;
  name: string;
  logo: string;
  color: string;
  lessons_available: number;
  lessons_complete: number;
  lessons_progress: number;
  products_available: number;
  products_lessons: RawCategoryEntry[];
  products: RawCategoryEntry[];
};

type RawCategoryEntry = { idproduct: number; rating: number | null; idlessons: number[] };

export type RawParentCategory = {
  /** The same number as `idcategory_store`: screens match children by either. */
  idcategory: number;
  idcategory_store: number;
  name: string;
  logo: string;
  color: string;
  lessons_complete: number;
  lessons_available: number;
  /** Ids of the child categories. */
  categories: number[];
};

/** The categories of the launch. */
export type RawCategories = {
  products: RawCategory[];
  brands: RawCategory[];
  skills: RawCategory[];
  novelty: RawCategory[];
  products_parents: RawParentCategory[];
  skills_parents: RawParentCategory[];
};
