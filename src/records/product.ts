import type { Answer, Paging } from '@/records/answer';
import { isDisplayable, type Rule } from '@/records/rules';
import { isYes, type Loose, list, record, textOf, type YesNo } from '@/records/values';

export type RawStock = { label: string; stock: number; restocking: YesNo | 'unknown' };

export type RawPrice = { price: string | number; vat_rate: number | null };

export type RawProduct = {
  idproduct: number;
  idbrand: number | null;
  /** Products with the same template can be compared, if it is above 1. */
  idproduct_template: number;
  idlesson: number[];
  ean: string;
  name: string;
  picture: string;
  lifestyle_picture: string[];
  status: 'on' | 'off' | 'in_progress';
  stock_info: YesNo;
  stock_sum: number;
  stocks: RawStock[];
  prices: RawPrice[];
};

/** A product of the launch answer, with what the local search and the product cards also need. */
export type RawLaunchProduct = RawProduct & { brand: string; description: string };

export type ProductSearchAnswer = Partial<Answer<RawProduct[]>> & { metadata: Paging };

export type Product = {
  id: number;
  ean: string;
  name: string;
  illustration: string;
  /** Pictures of the product in use, or the plain one if there are none. */
  images: string[];
  /** Ids of its lessons. */
  lesson: number[];
  idbrand: number | null;
  idproduct_template: number;
  status: RawProduct['status'];
  isdisplayable: boolean;
  stock_info: boolean;
  stock_sum: number;
  stocks: RawStock[];
  prices: RawPrice[];
};

export function productGenerator(raw: Loose<RawProduct>, rules?: readonly Rule[] | null): Product {
  const product = record(raw);
  const lifestyle = list(product.lifestyle_picture);
  return {
    id: product.idproduct,
    ean: product.ean,
    name: product.name,
    illustration: product.picture,
    images: lifestyle.length > 0 ? lifestyle : [product.picture].filter(Boolean),
    lesson: list(product.idlesson),
    idbrand: product.idbrand,
    idproduct_template: product.idproduct_template,
    status: product.status,
    isdisplayable: isDisplayable(product.status, rules, 'PRODUCTS_IN_PROGRESS'),
    stock_info: isYes(product.stock_info),
    stock_sum: product.stock_sum,
    stocks: list(product.stocks),
    // A product without a price may have an entry without an amount.
    prices: list(product.prices).filter(({ price }) => textOf(price)),
  };
}
