import type { RawCatalogueCategory } from '@/records/catalogue';
import type { RawParentCategory } from '@/records/category';

/** The section to begin with: see `useSections`. */
type InSection = { cat?: string | null | undefined };

interface LessonListParams {
  /** The category or brand, as the catalogue holds it. */
  productsList: RawCatalogueCategory;
  title: string;
  /** Only for the analytics. */
  idCategoryStore?: string | null | undefined;
  section?: string | undefined;
}

declare module '@/navigation/params' {
  interface RouteParams {
    learning_categoriesV3_view_collection: InSection | undefined;
    learning_categoriesV3_view_parents: InSection | undefined;
    learning_categoriesV3_view_parents_collection: InSection | undefined;
    learning_categoriesV2details_view: { item?: RawParentCategory | undefined } & InSection;
    learning_categoriesV3details_view_parent: { item?: RawParentCategory | undefined } & InSection;
    lesson_view: LessonListParams;
    lesson_view_V3: LessonListParams;
    lesson_view_V3_Collection: LessonListParams;
  }
}
