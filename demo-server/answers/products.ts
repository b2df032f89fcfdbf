import type { RawBrand } from '../../src/records/brand.ts';
import type { RawCatalogueItem } from '../../src/records/catalogue.ts';
import type { RawLesson } from '../../src/records/lesson.ts';
import type { RawLaunchProduct, RawPrice, RawProduct } from '../../src/records/product.ts';
import { room, thing } from '../pictures/addresses.ts';
import { euros } from '../world/euros.ts';
import { sum } from '../world/progress.ts';
import { ratings } from '../world/reviews.ts';
import type { Brand, Company, Lesson, Member, Product } from '../world/types.ts';
import { lessonMarks } from './groups.ts';
import { longDescription } from './sheet.ts';

export const lifestyle = ({ emoji, tone }: Product) => [room(emoji, tone), room(emoji, tone + 1)];

export const rawBrand = ({ idbrand, brand, logo, color, text_color }: Brand): RawBrand => ({
  idbrand,
  brand,
  brand_logo: logo,
  color,
  text_color,
});

const prices = ({ price }: Product): RawPrice[] =>
  price === null ? [] : [{ price: euros(price), vat_rate: 20 }];

export const rawProduct = ({ shops }: Company, product: Product): RawProduct => ({
  idproduct: product.idproduct,
  idbrand: product.idbrand,
  idproduct_template: product.sheet.kind,
  idlesson: product.idlesson === null ? [] : [product.idlesson],
  ean: product.ean,
  name: product.name,
  picture: thing(product.emoji, product.tone),
  lifestyle_picture: lifestyle(product),
  status: product.status,
  stock_info: product.price === null ? 'no' : 'yes',
  stock_sum: sum(product.stocks, ({ stock }) => stock),
  stocks: product.stocks.map((stock, index) => ({ label: shops[index]?.pos ?? '', ...stock })),
  prices: prices(product),
});

/** Returns a function that gives a product's brand name, or an empty text. */
export function brandNames({ brands }: Company): (product: Product) => string {
  const names = new Map<number | null, string>(
    brands.map(({ idbrand, brand }) => [idbrand, brand]),
  );
  return ({ idbrand }) => names.get(idbrand) ?? '';
}

export function launchProducts(company: Company, products: Product[]): RawLaunchProduct[] {
  const brandOf = brandNames(company);
  return products.map((product) => ({
    ...rawProduct(company, product),
    brand: brandOf(product),
    description: longDescription(product),
  }));
}

export const rawLesson = (
  lesson: Lesson,
  product: Product | undefined,
  viewer: Member,
): RawLesson => ({
  idlesson: lesson.idlesson,
  title: lesson.title,
  picture: product ? room(product.emoji, product.tone) : '',
  status: lesson.status,
  lesson_likes: lesson.likes,
  lesson_is_like: viewer.marks.LessonsLikes.has(lesson.idlesson) ? 'yes' : 'no',
});

/** Turns products into the items of the catalogue, as one member sees them. */
export function catalogueItems(company: Company, viewer: Member) {
  const brandOf = brandNames(company);
  const rating = ratings(company);
  const { done } = lessonMarks(viewer);
  return (products: Product[]): RawCatalogueItem[] =>
    products.map((product) => ({
      idproduct: product.idproduct,
      idbrand: product.idbrand,
      name: product.name,
      brand: brandOf(product),
      picture: thing(product.emoji, product.tone),
      lifestyle_picture: lifestyle(product),
      rating: rating.get(product.idproduct) ?? null,
      lessons: product.idlesson === null ? [] : [{ idlesson: product.idlesson }],
      isCompleted: product.idlesson !== null && done.has(product.idlesson),
      description: product.description,
      prices: prices(product),
    }));
}
