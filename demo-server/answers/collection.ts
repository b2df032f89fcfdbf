import type { RawCollection } from '../../src/records/catalogue.ts';
import { clip } from '../pictures/addresses.ts';
import type { Collection, Company } from '../world/types.ts';
import { catalogueItem, lifestyle } from './products.ts';

// Each lesson has one video and one quiz: their ids are its own, further on.
const QUIZ_IDS = 50_000;
const VIDEO_IDS = 100_000;
export const quizOf = (idlesson: number) => idlesson + QUIZ_IDS;
export const videoOf = (idlesson: number) => idlesson + VIDEO_IDS;

export function rawCollection(
  company: Company,
  collection: Collection,
  done: ReadonlySet<number>,
): RawCollection {
  const { idcollection, title, description, idlesson, idproducts } = collection;
  const products = company.products.filter(({ idproduct }) => idproducts.includes(idproduct));
  const brandOf = (idbrand: number) =>
    company.brands.find((brand) => brand.idbrand === idbrand)?.brand ?? '';
  const pictures = products.flatMap((product) => lifestyle(product).slice(0, 1));
  return {
    idcollection,
    title,
    description,
    picture: pictures[0] ?? '',
    pictures,
    others: [],
    collection_likes: 18,
    collections_comments: 0,
    is_collection_liked: false,
    is_collection_todo: false,
    products: products.map((product) => catalogueItem(product, brandOf(product.idbrand), done)),
    lesson: {
      idlesson,
      brand: brandOf(products[0]?.idbrand ?? 0),
      steps: [
        { type: 'VIDEO', idvideo: videoOf(idlesson), video: clip },
        { type: 'QUIZZ', idquizz: quizOf(idlesson) },
      ],
    },
  };
}
