import type { RawCatalogueItem, RawCollection } from '@/records/catalogue';
import type { Comment } from '@/records/comment';

/** Reviews are about one of the two. The catalogue may lack a collection that is new. */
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
     * `idlesson` alone opens the page of a lesson that has no product at hand. `product`: what the
     * tapped card knew, shown until the page's own answers are in.
     */
    learning_details: {
      idproduct?: number | undefined;
      idlesson?: number | undefined;
      product?: Partial<RawCatalogueItem> | undefined;
      /** Opened for its video, which begins in full screen. */
      fullScreen?: boolean;
    };
    learning_details_collection: { dataCollection: RawCollection };
    /** `written`: the review that the member has just published. */
    comunity_view: Reviewed & { written?: Comment | undefined };
    /** `comment`: the member's own, to be changed. */
    learning_evaluation: Reviewed & { comment?: Comment | undefined };
    lesson_search_view: { idproduct: number };
    lesson_review: { idproduct: number };
    collection_annexes: { dataCollection: RawCollection };
    learning_statistics: { idlesson: number; idproduct?: number | undefined };
  }
}
