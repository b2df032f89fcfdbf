/*
 * Sorts the company's products into the groups of the catalogue and counts a member's progress in
 * them. groupsOf makes the groups, lessonsIn turns a group into lesson ids, and lessonMarks gives
 * the sets that countIn compares them with. parentsOf joins these: it adds up the lessons of the
 * child categories for each parent.
 */
import type { RawParentCategory } from '../../src/records/category.ts';
import { sticker } from '../pictures/addresses.ts';
import type { Company, Member, Product } from '../world/types.ts';

/** A category or brand of the catalogue, with its products. */
export type Group = {
  /**
   * Categories and the novelty groups carry this id; brands carry idbrand instead.
   */
  idcategory_store?: number;
  idbrand?: number;
  name: string;
  logo: string;
  color: string;
  products: Product[];
};
export type Groups = Record<'products' | 'skills' | 'brands' | 'novelty', Group[]>;

/**
 * WEEK and MONTH are numbers of entries, not of days: the groups are cut by release order,
 * whatever the dates are.
 */
const WEEK = 6;
const MONTH = 18;

function newest(company: Company): Group[] {
  const byId = new Map(company.products.map((product) => [product.idproduct, product]));
  // Newest lesson first. Lessons whose product is not found drop out after the cut, so fewer than
  // 18 products can remain.
  const latest = company.lessons
    .toSorted((one, other) => other.released - one.released)
    .slice(0, MONTH)
    .flatMap(({ idproduct }) => byId.get(idproduct) ?? []);
  // The novelty groups are not in company.categories, so their ids are made from the store's id:
  // store 1000 gives 1090 and 1091. They must not meet the id of a real category.
  const first = company.store.idstore;
  const group = (name: string, emoji: string, color: string, index: number, list: Product[]) => ({
    idcategory_store: first + 90 + index,
    name,
    logo: sticker(emoji),
    color,
    products: list,
  });
  // The second group starts where the first ends: 18 products are split into 6 and 12, and with
  // six or fewer the second is empty.
  return [
    group('Week', '✨', 'F5A524', 0, latest.slice(0, WEEK)),
    group('Month', '📅', '0090FF', 1, latest.slice(WEEK)),
  ];
}

export function groupsOf(company: Company): Groups {
  const shown = company.products.filter(({ status }) => status === 'on');
  // Grouping once spares a pass over all products for each category. A category or brand without
  // shown products has no entry in its map and gets an empty list below.
  const byCategory = Map.groupBy(shown, ({ idcategory_store }) => idcategory_store);
  const byBrand = Map.groupBy(shown, ({ idbrand }) => idbrand);
  const categories = (kind: 'product' | 'skill') =>
    company.categories
      .filter((category) => category.kind === kind)
      .map(({ idcategory_store, name, logo, color }) => ({
        idcategory_store,
        name,
        logo,
        color,
        products: byCategory.get(idcategory_store) ?? [],
      }));
  return {
    products: categories('product'),
    skills: categories('skill'),
    brands: company.brands.map(({ idbrand, brand, logo, color }) => ({
      idbrand,
      name: brand,
      logo,
      color,
      products: byBrand.get(idbrand) ?? [],
    })),
    novelty: newest(company),
  };
}

/**
 * Products without a lesson add nothing, so the result can be shorter than the list of products.
 */
export const lessonsIn = ({ products }: Pick<Group, 'products'>) =>
  products.flatMap(({ idlesson }) => idlesson ?? []);

/** `done`: the lessons that the member has tried; `begun`: those of them without a medal. */
export function lessonMarks({ results }: Member) {
  const missed = results.filter(({ medal }) => medal === 'NONE');
  const ids = (some: typeof results) => new Set(some.map(({ idlesson }) => idlesson));
  return { done: ids(results), begun: ids(missed) };
}

/**
 * Repeated ids count each time: [5, 5, 8] against a set with 5 gives 2.
 */
export const countIn = (ids: readonly number[], set: ReadonlySet<number>) =>
  ids.filter((id) => set.has(id)).length;

export function parentsOf(
  company: Company,
  kind: 'product' | 'skill',
  groups: Group[],
  done: ReadonlySet<number>,
): RawParentCategory[] {
  return company.parents
    .filter((parent) => parent.kind === kind)
    .map(({ idcategory_store, name, logo, color }) => {
      const children = company.categories.filter((entry) => entry.idparent === idcategory_store);
      const ids = children.map((child) => child.idcategory_store);
      // Only the groups passed in are counted, so `groups` must be of the same kind as `kind`. A
      // group without a category id is compared as 0.
      const inside = groups.filter((group) => ids.includes(group.idcategory_store ?? 0));
      const lessons = inside.flatMap(lessonsIn);
      // With five lessons in the child groups and two of them in `done`, the parent shows 2 of 5.
      return {
        idcategory: idcategory_store,
        idcategory_store,
        name,
        logo,
        color,
        lessons_complete: countIn(lessons, done),
        lessons_available: lessons.length,
        categories: ids,
      };
    });
}
