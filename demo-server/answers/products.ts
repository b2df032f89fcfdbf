import type { RawBrand } from '../../src/records/brand.ts';
import type { RawCatalogueItem } from '../../src/records/catalogue.ts';
import type { RawLesson } from '../../src/records/lesson.ts';
import type { RawLaunchProduct, RawPrice } from '../../src/records/product.ts';
import { room, thing } from '../pictures/addresses.ts';
import type { Brand, Company, Lesson, Product } from '../world/types.ts';

export const lifestyle = ({ emoji, tone }: Product) => [room(emoji, tone), room(emoji, tone + 1)];

export const rawBrand = ({ idbrand, brand, logo, color, text_color }: Brand): RawBrand => ({
  idbrand,
  brand,
  brand_logo: logo,
  color,
  text_color,
});

const prices = ({ price }: Product): RawPrice[] =>
  price === null ? [] : [{ price: price.toFixed(2), vat_rate: 20 }];

export function launchProducts(company: Company, products: Product[]): RawLaunchProduct[] {
  const brands = new Map(company.brands.map(({ idbrand, brand }) => [idbrand, brand]));
  return products.map((product) => ({
    idproduct: product.idproduct,
    idbrand: product.idbrand,
    // Products of one category can be compared with each other.
    idproduct_template: product.idcategory_store,
    idlesson: product.idlesson === null ? [] : [product.idlesson],
    ean: product.ean,
    name: product.name,
    brand: brands.get(product.idbrand) ?? '',
    description: product.description,
    picture: thing(product.emoji, product.tone),
    lifestyle_picture: lifestyle(product),
    status: product.status,
    stock_info: product.price === null ? 'no' : 'yes',
    stock_sum: product.stock,
    stocks: company.shops.slice(0, 3).map(({ pos }, index) => ({
      label: pos,
      stock: Math.floor(product.stock / (index + 2)),
      restocking: product.stock > 3 ? 'no' : 'yes',
    })),
    prices: prices(product),
  }));
}

export const rawLesson = (lesson: Lesson, product: Product | undefined): RawLesson => ({
  idlesson: lesson.idlesson,
  title: lesson.title,
  picture: product ? room(product.emoji, product.tone) : '',
  status: lesson.status,
  lesson_likes: lesson.likes,
  lesson_is_like: 'no',
});

export const catalogueItem = (
  product: Product,
  brand: string,
  done: ReadonlySet<number>,
): RawCatalogueItem => ({
  idproduct: product.idproduct,
  idbrand: product.idbrand,
  name: product.name,
  brand,
  picture: thing(product.emoji, product.tone),
  lifestyle_picture: lifestyle(product),
  rating: product.rating,
  lessons: product.idlesson === null ? [] : [{ idlesson: product.idlesson }],
  isCompleted: product.idlesson !== null && done.has(product.idlesson),
  description: product.description,
  prices: prices(product),
});
