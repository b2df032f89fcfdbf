import { format } from 'date-fns/format';
import type { CommentListAnswer, RawComment, RawScore } from '../../src/records/comment.ts';
import { type Page, pageOf } from '../http/paging.ts';
import { memberById } from '../world/lookups.ts';
import { average, type Reviewed, reviewsOf } from '../world/reviews.ts';
import type { Company, Member, Review } from '../world/types.ts';
import { rawMember } from './member.ts';

function rawScore(reviews: readonly Review[]): RawScore {
  const count = (wanted: number) => reviews.filter(({ stars }) => stars === wanted).length;
  return {
    count_1: count(1),
    count_2: count(2),
    count_3: count(3),
    count_4: count(4),
    count_5: count(5),
    count_total: reviews.length,
    total_average: average(reviews),
  };
}

function rawComment(company: Company, review: Review, viewer: Member): RawComment {
  const { idcomment, idmember, stars, text, labels, reply, likes, at } = review;
  const author = memberById(company, idmember);
  if (!author) throw new Error(`Nobody has written review ${idcomment}`);
  return {
    idcomment,
    evaluation: stars,
    create_date: format(at, 'dd/MM/yyyy'),
    comment: text,
    likes,
    likeable: !viewer.marks.CommentsLikes.has(idcomment),
    member: rawMember(company, author),
    labels,
    reply: { comment: reply },
  };
}

/** The score, the member's own review and one page of all reviews. */
export function rawReviews(
  company: Company,
  about: Reviewed,
  viewer: Member,
  { offset, limit }: Page = pageOf({}),
): CommentListAnswer['response'] {
  const reviews = reviewsOf(company, about);
  const own = reviews.find(({ idmember }) => idmember === viewer.idmember);
  const page = reviews.slice(offset, offset + limit);
  return {
    score: rawScore(reviews),
    comment: own ? rawComment(company, own, viewer) : null,
    comments: {
      list: page.map((review) => rawComment(company, review, viewer)),
      total: reviews.length,
      offset,
      limit,
    },
  };
}
