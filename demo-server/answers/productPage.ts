/*
 * Builds a product's page from the product, its brand, reviews and sheets, and on request the full
 * page of its lesson.
 */
import type { RawProductPage } from '../../src/records/productPage.ts';
import type { Company, Member, Product } from '../world/types.ts';
import { rawLessonPage } from './lessons.ts';
import { rawBrand, rawProduct } from './products.ts';
import { rawReviews } from './reviews.ts';
import { datasheet, documents, longDescription } from './sheet.ts';

export function rawProductPage(
  company: Company,
  product: Product,
  viewer: Member,
  withLesson: boolean,
): RawProductPage {
  const { idproduct, ean, idbrand, idlesson } = product;
  const brand = company.brands.find((entry) => entry.idbrand === idbrand);
  // Undefined for a product without a lesson. The list of lessons is then empty even if
  // `withLesson` is true, so it holds one page at most.
  const lesson = company.lessons.find((entry) => entry.idlesson === idlesson);
  // The null idcollection asks for the reviews of the product itself.
  return {
    idproduct,
    ean,
    product: rawProduct(company, product),
    brand: brand ? rawBrand(brand) : null,
    description: longDescription(product),
    promos: [],
    pictograms: [],
    labels_comment: [],
    ...rawReviews(company, { idproduct, idcollection: null }, viewer),
    datasheet: datasheet(product),
    others: documents(company, product),
    lessons: withLesson && lesson ? [rawLessonPage(company, lesson, viewer)] : [],
  };
}
