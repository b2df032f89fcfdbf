import type { RawCatalogueItem, RawCollection } from '@/records/catalogue';
import type { Comment } from '@/records/comment';

/**
 * The reviewed product or collection. Title and picture: for a new collection, not in the catalogue
 * yet.
 */
export type Reviewed =
  | { idproduct: number }
  | { idcollection: number; collectiontitle?: string; collectionpicture?: string };

export const idsOf = (about: Reviewed) => ({
  idproduct: 'idproduct' in about ? about.idproduct : null,
  idcollection: 'idproduct' in about ? null : about.idcollection,
});

declare module '@/navigation/params' {
  interface RouteParams {
    /**
     * `idlesson` alone: a lesson without a known product. `product`: the tapped card's data, shown
     * while the page loads.
     */
    learning_details: {
      idproduct?: number | undefined;
      idlesson?: number | undefined;
      product?: Partial<RawCatalogueItem> | undefined;
      /** Starts the video in full screen. */
      fullScreen?: boolean;
    };
    learning_details_collection: { dataCollection: RawCollection };
    /** `written`: the review that the member has just published. */
    comunity_view: Reviewed & { written?: Comment | undefined };
    /** `comment`: the member's own review, to edit. */
    learning_evaluation: Reviewed & { comment?: Comment | undefined };
    lesson_search_view: { idproduct: number };
    lesson_review: { idproduct: number };
    collection_annexes: { dataCollection: RawCollection };
    learning_statistics: { idlesson: number; idproduct?: number | undefined };
  }
}
