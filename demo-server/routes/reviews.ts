/*
 * Lists, creates, edits and deletes reviews of a product or a collection. Listing and creating
 * first settle with aboutOf what the review is about, while editing and deleting find the review
 * by its own id through ownReview. The reviews live in company.reviews with the newest first, an
 * order that creating keeps up.
 */
import { rawReviews } from '../answers/reviews.ts';
import { integer, integers, oneOf, optional, orEmpty, text } from '../http/fields.ts';
import { pageFields, pageOf } from '../http/paging.ts';
import { malformed, Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { type Reviewed, reviewsOf } from '../world/reviews.ts';
import type { Company, Member } from '../world/types.ts';

const reviewed = {
  idproduct: optional(orEmpty(integer)),
  idcollection: optional(orEmpty(integer)),
};

/**
 * The evaluation is checked as text, and written turns it into a number.
 */
const review = {
  ...reviewed,
  evaluation: oneOf('1', '2', '3', '4', '5'),
  comment: optional(text),
  idlabel: optional(integers),
};

/** The product or collection that a request is about. */
function aboutOf(
  { products, collections }: Company,
  { idproduct = null, idcollection = null }: Partial<Reviewed>,
): Reviewed {
  // Equal results mean that both ids are missing or both are given, and either case is refused.
  // The defaults turn undefined into null, so a field left out and a null one count alike.
  if ((idproduct === null) === (idcollection === null)) {
    throw malformed('One of "idproduct" and "idcollection" must be given');
  }
  const isKnown =
    products.some((product) => product.idproduct === idproduct) ||
    collections.some((collection) => collection.idcollection === idcollection);
  if (!isKnown) throw new Refusal('KO-PRODUCT-UNKNOWN');
  return { idproduct, idcollection };
}

function ownReview({ reviews }: Company, { idmember }: Member, idcomment: number) {
  const found = reviews.find((entry) => entry.idcomment === idcomment);
  // An unknown review and somebody else's get the same refusal. Without a match, found?.idmember
  // is undefined, which differs from the member's id.
  if (found?.idmember !== idmember) throw new Refusal('KO-COMMENT-UNKNOWN');
  return found;
}

/**
 * The part of a review that its writer controls, shared by creating and editing. A comment of
 * spaces alone becomes null, and the defaults clear a comment or labels that weren't sent.
 */
const written = (evaluation: string, comment = '', labels: number[] = []) => ({
  stars: Number(evaluation),
  text: comment.trim() || null,
  labels,
});

export const reviewRoutes: Route[] = [
  memberRoute(
    '/Comments/getList',
    { ...reviewed, ...pageFields },
    ({ offset, limit, ...about }, { company, member }) => ({
      response: rawReviews(company, aboutOf(company, about), member, pageOf({ offset, limit })),
    }),
  ),
  memberRoute(
    '/Comments/create',
    review,
    ({ evaluation, comment, idlabel, ...sent }, { world, company, member }) => {
      const about = aboutOf(company, sent);
      const { idmember } = member;
      // A member may have one review per product or collection. This must run before the new
      // review is added, or it would find itself.
      if (reviewsOf(company, about).some((entry) => entry.idmember === idmember)) {
        throw new Refusal('KO-COMMENT-EXISTS');
      }
      world.nextId += 1;
      const words = written(evaluation, comment, idlabel);
      const fresh = { idcomment: world.nextId, idmember, reply: null, likes: 0, at: Date.now() };
      // Added at the front, which keeps the newest review first.
      company.reviews.unshift({ ...fresh, ...about, ...words });
      return { response: {} };
    },
  ),
  memberRoute(
    '/Comments/update',
    { ...review, idcomment: integer },
    ({ idcomment, evaluation, comment, idlabel }, { company, member }) => {
      const words = written(evaluation, comment, idlabel);
      // Changes the stored review in place. Its id, date, likes, reply and position in the list
      // stay as they were.
      Object.assign(ownReview(company, member, idcomment), words);
      return { response: {} };
    },
  ),
  memberRoute('/Comments/delete', { idcomment: integer }, ({ idcomment }, { company, member }) => {
    const own = ownReview(company, member, idcomment);
    // Compares the object itself, since ownReview returned the very entry of this list.
    company.reviews = company.reviews.filter((entry) => entry !== own);
    return { response: {} };
  }),
];
