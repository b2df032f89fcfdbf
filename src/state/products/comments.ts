import type { CommentListAnswer } from '@/records/comment';
import { operations } from '@/state/framework/operation';
import type { ProductsData } from './data';

const operation = operations<ProductsData>();

/** Reviews are about a product or about a collection; the other id is empty. */
interface Subject {
  idproduct: number | null;
  idcollection: number | null;
}

interface Review extends Subject {
  evaluation: number;
  comment: string;
  /** The labels chosen. */
  idlabel: readonly number[];
}

export const commentOperations = {
  getComments: operation<Subject & { offset?: number; limit?: number }, CommentListAnswer>({
    type: 'products/get_comments',
    route: '/Comments/getList',
  }),

  createComment: operation<Review>({
    type: 'products/create_comment',
    route: '/Comments/create',
    changes: true,
  }),

  updateComment: operation<Review & { idcomment: number }>({
    type: 'products/update_comment',
    route: '/Comments/update',
    changes: true,
  }),

  deleteComment: operation<{ idcomment: number }>({
    type: 'products/delete_comment',
    route: '/Comments/delete',
    changes: true,
  }),

  addLike: operation<{ idcomment: number }>({
    type: 'products/add_like',
    route: '/CommentsLikes/create',
    changes: true,
    repeats: true,
  }),

  deleteLike: operation<{ idcomment: number }>({
    type: 'products/delete_like',
    route: '/CommentsLikes/delete',
    changes: true,
    repeats: true,
  }),
};
