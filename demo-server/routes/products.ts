/*
 * Searches a company's products and returns the full pages of chosen ones. The search gives short
 * records page by page, with the paging data beside the response. The list route takes ids or ean
 * codes and can first check that the products found may be compared, using the same isComparable
 * rule as the search.
 */
import { rawProductPage } from '../answers/productPage.ts';
import { brandNames, rawProduct } from '../answers/products.ts';
import {
  integer,
  integerOrList,
  integers,
  oneOf,
  optional,
  orEmpty,
  text,
  texts,
} from '../http/fields.ts';
import { pageFields, pageOf } from '../http/paging.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { plainName } from '../world/build/members.ts';
import type { Product } from '../world/types.ts';

const PAGE = 20;
const idnotification = optional(orEmpty(integer));

/** Whether there are similar products to compare with. */
const isComparable = ({ sheet }: Product) => sheet.kind > 1;

/**
 * Throws unless the products share one kind and that kind is above 1. Kinds 2 and 3 together are
 * refused, and so are two products of kind 1. An empty list passes, since it has no kinds and
 * every is true for it.
 */
function expectComparable(products: Product[]) {
  const kinds = new Set(products.map(({ sheet }) => sheet.kind));
  if (kinds.size > 1 || !products.every(isComparable)) {
    throw new Refusal('These products have nothing in common');
  }
}

export const productRoutes: Route[] = [
  memberRoute(
    '/Products/search',
    {
      search: text,
      idbrand: optional(orEmpty(integer)),
      idproduct_template: optional(orEmpty(integers)),
      idcategory_store: optional(orEmpty(integers)),
      ean: optional(text),
      idnotification,
      module: optional(oneOf('comparator')),
      ...pageFields,
    },
    (wanted, { company }) => {
      const { idbrand, idproduct_template: templates, idcategory_store: categories, ean } = wanted;
      // The search and the product names both go through plainName, so they are compared in the
      // same form.
      const words = plainName(wanted.search);
      const brandOf = brandNames(company);
      // A filter that is missing, null, 0 or an empty list lets products through. The filters that
      // are set must all match, and products whose status isn't on never appear.
      const found = company.products.filter(
        (product) =>
          product.status === 'on' &&
          plainName(`${product.name} ${brandOf(product)}`).includes(words) &&
          (!idbrand || product.idbrand === idbrand) &&
          (!templates?.length || templates.includes(product.sheet.kind)) &&
          (!categories?.length || categories.includes(product.idcategory_store)) &&
          (!ean || product.ean === ean) &&
          (!wanted.module || isComparable(product)),
      );
      const { offset, limit } = pageOf(wanted, PAGE);
      const page = found.slice(offset, offset + limit);
      return {
        response: page.map((product) => rawProduct(company, product)),
        metadata: { total: found.length, limit, offset },
      };
    },
  ),
  memberRoute(
    '/Products/getListV2',
    {
      idproducts: optional(integerOrList),
      ean: optional(texts),
      comparator: optional(oneOf('yes')),
      with_lesson: optional(oneOf('yes', 'no')),
      idnotification,
    },
    ({ idproducts = [], ean = [], with_lesson, comparator }, { company, member }) => {
      // Asking by ean includes the lesson even when with_lesson is no.
      const withLesson = with_lesson === 'yes' || ean.length > 0;
      // The answer follows the order of company.products, not that of the request. A product named
      // by both its id and its ean comes once, and an unknown id is left out without a refusal.
      const products = company.products.filter(
        (product) => idproducts.includes(product.idproduct) || ean.includes(product.ean),
      );
      if (comparator) expectComparable(products);
      return {
        response: products.map((product) => rawProductPage(company, product, member, withLesson)),
      };
    },
  ),
];
