import type { RawProductPage } from '../../src/records/productPage.ts';
import type { Company, Member, Product } from '../world/types.ts';
import { rawLessonPage } from './lessons.ts';
import { rawBrand, rawProduct } from './products.ts';
import { rawReviews } from './reviews.ts';
import { datasheet, productDocuments } from './sheet.ts';

export function rawProductPage(
  company: Company,
  product: Product,
  viewer: Member,
  withLesson: boolean,
): RawProductPage {
  const { idproduct, ean, description, idbrand, idlesson } = product;
  const brand = company.brands.find((entry) => entry.idbrand === idbrand);
  const lesson = company.lessons.find((entry) => entry.idlesson === idlesson);
  return {
    idproduct,
    ean,
    product: rawProduct(company, product),
    brand: brand ? rawBrand(brand) : null,
    description,
    promos: [],
    pictograms: [],
    labels_comment: [],
    ...rawReviews(company, { idproduct, idcollection: null }, viewer),
    datasheet: datasheet(company, product),
    others: productDocuments(company, product),
    lessons: withLesson && lesson ? [rawLessonPage(company, lesson, viewer)] : [],
  };
}
