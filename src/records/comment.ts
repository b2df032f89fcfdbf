import type { Answer, Paging } from '@/records/answer';
import { type RawMember, type User, userGenerator } from '@/records/member';
import { type Loose, list, record } from '@/records/values';

export type RawComment = {
  idcomment: number;
  /** One to five stars. */
  evaluation: number;
  /** The review's date, ready to display, unlike other dates. */
  create_date: string;
  comment: string | null;
  likes: number | null;
  /** False once the member has liked the comment. */
  likeable: boolean;
  member: RawMember;
  /** Ids of the labels chosen, some as texts. */
  labels: (number | string)[];
  /** The company's reply. */
  reply: { comment: string | null };
};

export type RawCommentPage = Paging & { list: RawComment[] };

/** How often each number of stars was given. */
export type RawScore = {
  count_1: number;
  count_2: number;
  count_3: number;
  count_4: number;
  count_5: number;
  count_total: number;
  /** The average rating, shown as the server sends it. Null without ratings. */
  total_average: number | string | null;
};

/** `comment` is the member's own. */
export type CommentListAnswer = Answer<{
  score: RawScore;
  comment: RawComment | null;
  comments: RawCommentPage;
}>;

export type Comment = {
  id: number;
  evaluation: number;
  createdAt: string;
  content: string | null;
  likes: number;
  likeable: boolean;
  author: User;
  labels: number[];
  reply: string | null;
};

export function commentGenerator(raw: Loose<RawComment>): Comment {
  const comment = record(raw);
  return {
    id: comment.idcomment,
    evaluation: comment.evaluation,
    createdAt: comment.create_date,
    // A comment like "10" may come as a number.
    content: comment.comment && String(comment.comment),
    likes: comment.likes ?? 0,
    likeable: Boolean(comment.likeable),
    author: userGenerator(comment.member),
    labels: list(comment.labels).map(Number),
    reply: comment.reply?.comment ?? null,
  };
}
