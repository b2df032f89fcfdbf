import type { Company, Product } from './types.ts';

/** Filters for lessons. A missing or empty list filters nothing. */
export type LessonScope = {
  categories?: readonly number[];
  brands?: readonly number[];
  lessons?: readonly number[];
};

export const within = (ids: readonly number[] | undefined, id: number | null) =>
  !ids?.length || (id !== null && ids.includes(id));

/** Products whose lesson matches the filters. */
export function productsIn({ products, categories }: Company, scope: LessonScope): Product[] {
  const inside = categories.filter(
    ({ idcategory_store, idparent }) =>
      within(scope.categories, idcategory_store) || within(scope.categories, idparent),
  );
  const ids = new Set(inside.map(({ idcategory_store }) => idcategory_store));
  return products.filter(
    ({ idcategory_store, idbrand, idlesson }) =>
      idlesson !== null &&
      ids.has(idcategory_store) &&
      within(scope.brands, idbrand) &&
      within(scope.lessons, idlesson),
  );
}

export const lessonIds = (company: Company, scope: LessonScope) =>
  new Set(productsIn(company, scope).flatMap(({ idlesson }) => idlesson ?? []));
