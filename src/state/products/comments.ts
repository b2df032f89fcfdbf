import type { CommentListAnswer } from '@/records/comment';
import { REFUSED, toFailure } from '@/services/failure';
import { operations, type RowContext, type SliceOf } from '@/state/framework/operation';
import { askForCatalogue, askForProduct } from './catalogue';
import type { ProductsData } from './data';

const operation = operations<ProductsData>();

/** Reviews are about a product or about a collection; the other id is empty. */
export interface Subject {
  idproduct: number | null;
  idcollection: number | null;
}

interface Review extends Subject {
  evaluation: number;
  comment: string | null;
  /** The labels chosen. */
  idlabel: readonly number[];
}

/** The server's page size. It must be sent from the second page on. */
const PAGE = 10;

/** Refreshes what shows the member's own review, even if its page was closed before the answer. */
const ownReview = {
  changes: true,
  mayBeEmpty: true,
  apply: ({ data }: SliceOf<ProductsData>) => ({ data: { published: data.published + 1 } }),
  after({ args }: { args: Subject }, { dispatch }: RowContext<ProductsData>) {
    const { idproduct } = args;
    dispatch(idproduct === null ? askForCatalogue() : askForProduct(idproduct));
  },
} as const;

export const commentOperations = {
  getComments: operation<Subject & { offset?: number }, CommentListAnswer>({
    type: 'products/get_comments',
    route: '/Comments/getList',
    body: ({ offset, ...subject }) =>
      offset ? { ...subject, offset, limit: PAGE } : { ...subject },
  }),

  createComment: operation<Review>({
    type: 'products/create_comment',
    route: '/Comments/create',
    ...ownReview,
    async run({ args, token, post }) {
      const member = { authentification_token: await token() };
      try {
        return await post({ ...member, ...args });
      } catch (refusal) {
        if (toFailure(refusal).code !== REFUSED) throw refusal;
        // Members have one review each. If an earlier try arrived although its answer was lost,
        // replace it.
        const { idproduct, idcollection } = args;
        const { response } = await post<CommentListAnswer>(
          { ...member, idproduct, idcollection },
          '/Comments/getList',
        );
        if (!response.comment) throw refusal;
        const { idcomment } = response.comment;
        return post({ ...member, ...args, idcomment }, '/Comments/update');
      }
    },
  }),

  updateComment: operation<Review & { idcomment: number }>({
    type: 'products/update_comment',
    route: '/Comments/update',
    ...ownReview,
  }),

  deleteComment: operation<Subject & { idcomment: number }>({
    type: 'products/delete_comment',
    route: '/Comments/delete',
    body: ({ idcomment }) => ({ idcomment }),
    ...ownReview,
  }),

  addLike: operation<{ idcomment: number }>({
    type: 'products/add_like',
    route: '/CommentsLikes/create',
    changes: true,
    mayBeEmpty: true,
    repeats: true,
  }),

  deleteLike: operation<{ idcomment: number }>({
    type: 'products/delete_like',
    route: '/CommentsLikes/delete',
    changes: true,
    mayBeEmpty: true,
    repeats: true,
  }),
};
