import { createCategories, createProducts, holdsCatalogue } from '@/database/dbOperation';
import type { CatalogueAnswer } from '@/records/catalogue';
import type { ProductSearchAnswer } from '@/records/product';
import type { ProductListAnswer } from '@/records/productPage';
import { unusableAnswer } from '@/services/failure';
import { readAnswer } from '@/services/http';
import { createAction } from '@/state/framework/createAction';
import { operations } from '@/state/framework/operation';
import type { ProductsData } from './data';

const operation = operations<ProductsData>();

interface ProductSearch {
  search: string;
  idbrand?: number;
  idproduct_template?: number;
  idcategory_store?: number;
  ean?: string;
  idnotification?: number;
  limit?: number;
  /** "comparator": only products that can be compared. */
  module?: 'comparator';
  offset?: number;
}

interface ProductRequest {
  idproducts: number | readonly number[];
  with_lesson?: boolean;
  idnotification?: number;
}

/** A single id is sent as a list with one string. */
const listed = (ids: number | readonly number[]) =>
  typeof ids === 'object' && ids.length > 1 ? ids : [String(ids)];

/** Answers are stored in local tables, where screens find them offline too. */
export const catalogueOperations = {
  /**
   * Has no `response` if the stored catalogue is the same: it may be megabytes, and slow to parse.
   */
  getCategories: operation<void, Partial<CatalogueAnswer> & { text: string }>({
    type: 'products/get_categories',
    route: '/Categories/categories',
    isLarge: true,
    accept: '*/*',
    async run({ token, post }) {
      const text = await post<string>({ authentification_token: await token() });
      if (await holdsCatalogue(text)) return { text };
      const { response } = (await readAnswer(text)) as Partial<CatalogueAnswer>;
      if (!response) throw unusableAnswer('The answer holds no response');
      return { text, response };
    },
    after: ({ data }) => createCategories(data.response, data.text),
  }),

  getProductSearch: operation<ProductSearch, ProductSearchAnswer>({
    type: 'products/get_product_search',
    route: '/Products/search',
    mayBeEmpty: true,
    body: ({ search, offset, idproduct_template, idcategory_store, ...others }) =>
      offset
        ? { search, offset }
        : {
            search,
            ...others,
            idproduct_template: idproduct_template && [String(idproduct_template)],
            idcategory_store: idcategory_store && [String(idcategory_store)],
          },
  }),

  getProduct: operation<ProductRequest, ProductListAnswer>({
    type: 'products/get_product',
    route: '/Products/getListV2',
    body: ({ idproducts, idnotification, with_lesson }) => ({
      idproducts: listed(idproducts),
      idnotification,
      with_lesson: with_lesson ? 'yes' : 'no',
    }),
    after: ({ data }) => createProducts(data.response),
  }),

  getScannedProduct: operation<{ ean: string }, Partial<ProductListAnswer>>({
    type: 'products/scan',
    route: '/Products/getListV2',
    mayBeEmpty: true,
    body: ({ ean }) => ({ ean: [ean] }),
    after: ({ data }) => createProducts(data.response),
  }),

  compare: operation<{ ids?: readonly number[]; eans?: readonly string[] }, ProductListAnswer>({
    type: 'products/compare',
    route: '/Products/getListV2',
    body: ({ ids, eans }) => ({ idproducts: ids, comparator: 'yes', ean: eans }),
  }),
};

/* Refresh the catalogue or a product after a change that they include. */

export const askForCatalogue = () =>
  createAction<undefined>(catalogueOperations.getCategories.type)(undefined);

export const askForProduct = (idproducts: number) =>
  createAction<ProductRequest>(catalogueOperations.getProduct.type)({
    idproducts,
    with_lesson: true,
  });
