/*
 * Builds a collection's answer in two sizes. The banner form gathers the products, their pictures
 * and the lesson's steps; the catalogue form spreads it and adds the review count and the viewer's
 * two marks, so a change to the banner form reaches both.
 */
import type { RawCollection } from '../../src/records/catalogue.ts';
import { clip } from '../pictures/addresses.ts';
import { quizOf, videoOf } from '../world/lessonParts.ts';
import { reviewsOf } from '../world/reviews.ts';
import type { Collection, Company, Member } from '../world/types.ts';
import { brandNames, catalogueItems, lifestyle } from './products.ts';
import { collectionDocuments } from './sheet.ts';

/** A collection for the catalogue, with the viewer's like and to-do mark. */
export function listedCollection(
  company: Company,
  collection: Collection,
  viewer: Member,
): RawCollection {
  const { idcollection } = collection;
  return {
    ...rawCollection(company, collection, viewer),
    collections_comments: reviewsOf(company, { idcollection, idproduct: null }).length,
    is_collection_liked: viewer.marks.CollectionsLikes.has(idcollection),
    is_collection_todo: viewer.marks.CollectionsTodos.has(idcollection),
  };
}

/** A collection for a banner. */
export function rawCollection(
  company: Company,
  collection: Collection,
  viewer: Member,
): RawCollection {
  const { idcollection, title, description, idlesson, idproducts, likes } = collection;
  // The result follows the order of company.products, not of idproducts: ids [9, 4] over a company
  // list of 4, then 9 put product 4 first, and its brand becomes the lesson's brand.
  const products = company.products.filter(({ idproduct }) => idproducts.includes(idproduct));
  const [first] = products;
  // Undefined if the lesson is not found or has no clip; the VIDEO step is then left out and the
  // quiz is the only step.
  const name = company.lessons.find((lesson) => lesson.idlesson === idlesson)?.clip;
  // A product without lifestyle pictures adds nothing, so this list can be shorter than the
  // products.
  const pictures = products.flatMap((product) => lifestyle(product).slice(0, 1));
  return {
    idcollection,
    title,
    description,
    picture: pictures[0] ?? '',
    pictures,
    others: collectionDocuments(title),
    collection_likes: likes,
    products: catalogueItems(company, viewer)(products),
    lesson: {
      idlesson,
      brand: first ? brandNames(company)(first) : '',
      steps: [
        ...(name
          ? [{ type: 'VIDEO' as const, idvideo: videoOf(idlesson), video: clip(name) }]
          : []),
        { type: 'QUIZZ', idquizz: quizOf(idlesson) },
      ],
    },
  };
}
