import type { Answer, Paging } from '@/records/answer';
import type { YesNo } from '@/records/values';

export type RawStock = { label: string; stock: number; restocking: YesNo | 'unknown' };

export type RawPrice = { price: string | number; vat_rate: number | null };

export type RawProduct = {
  idproduct: number;
  idbrand: number;
  /** The products of one template, if it is above 1, can be compared. */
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

/** The launch also brings what the local search and the product cards show. */
export type RawLaunchProduct = RawProduct & { brand: string; description: string };

export type ProductSearchAnswer = Answer<RawProduct[]> & { metadata: Paging };
