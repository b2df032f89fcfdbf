import type { Answer } from '@/records/answer';
import type { RawBrand } from '@/records/brand';
import type { RawComment, RawCommentPage, RawScore } from '@/records/comment';
import type { RawLessonPage } from '@/records/lessonPage';
import type { RawOtherGroup } from '@/records/others';
import type { RawProduct } from '@/records/product';

export type RawDatasheetGroup = {
  idgroup: number;
  group: string;
  features: { idfeature: number; feature: string; value: string }[];
};

export type RawProductPage = {
  idproduct: number;
  ean: string;
  brand: RawBrand | null;
  product: RawProduct;
  /** Markdown. */
  description: string;
  promos: unknown[];
  pictograms: unknown[];
  labels_comment: unknown[];
  score: RawScore | null;
  /** The member's own comment. */
  comment: RawComment | null;
  comments: RawCommentPage;
  datasheet: RawDatasheetGroup[];
  others: RawOtherGroup[];
  lessons: RawLessonPage[];
};

export type ProductListAnswer = Answer<RawProductPage[]>;
