import type { Answer } from '@/records/answer';
import { type Brand, brandGenerator, type RawBrand } from '@/records/brand';
import type { RawComment, RawCommentPage, RawScore } from '@/records/comment';
import type { RawLessonPage } from '@/records/lessonPage';
import { type DocumentGroup, othersGenerator, type RawOtherGroup } from '@/records/others';
import { type Product, productGenerator, type RawProduct } from '@/records/product';
import type { Rule } from '@/records/rules';
import { list, record } from '@/records/values';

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
  /** The product's description, in Markdown. */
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

type Feature = { id: number; name: string; content: string };

/** Everything that the page of a product shows; most of it is empty until its own answer is in. */
export type ProductDetail = Product & {
  /** The product's description, in Markdown. */
  description: string | null;
  brand: Pick<Brand, 'name'> & Partial<Brand>;
  /** How often each number of stars was given, and their average as it is sent. */
  stars: Partial<RawScore>;
  /** Number of reviews; null until the product's page has loaded. */
  reviews: number | null;
  /** The technical sheet. */
  informations: { id: number; title: string; features: Feature[] }[];
  documents: DocumentGroup[];
};

/** A product as the launch, or its own page, has sent it. */
type StoredProduct = {
  product: RawProduct | null;
  brand: string | RawBrand | null;
  description: string | null;
} & Partial<{
  [Field in 'score' | 'comments' | 'datasheet' | 'others']: RawProductPage[Field] | null;
}>;

export function productDetailGenerator(
  stored: StoredProduct,
  rules?: readonly Rule[] | null,
): ProductDetail {
  const { product, brand, description, score, comments, datasheet, others } = stored;
  return {
    ...productGenerator(product, rules),
    description,
    brand: (typeof brand === 'string' ? { name: brand } : brandGenerator(brand)) ?? { name: '' },
    stars: record(score),
    reviews: comments?.total ?? null,
    informations: list(datasheet).map(({ idgroup, group, features }) => ({
      id: idgroup,
      title: group,
      features: list(features).map(({ idfeature, feature, value }) => ({
        id: idfeature,
        name: feature,
        // Some values are sent as numbers.
        content: String(value ?? ''),
      })),
    })),
    documents: othersGenerator(others),
  };
}
