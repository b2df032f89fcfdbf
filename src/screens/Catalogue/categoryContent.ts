import { lessonOf } from '@/components/Learning/rows';
import { FILTERS_LESSONS_CATEGORIES, type LessonFilter } from '@/constants/enums';
import type { RawCatalogueCategory, RawCatalogueItem, RawCollection } from '@/records/catalogue';
import { list } from '@/records/values';

const { ALL, DONE } = FILTERS_LESSONS_CATEGORIES;

/** Products and collections of a category, from its blocks if it has any. */
export function contentOf(category: RawCatalogueCategory) {
  const blocks = list(category.blocks);
  const products = blocks.find((block) => block.code === 'products');
  const collections = blocks.find((block) => block.code === 'collections');
  const source = category.blocks ? products?.data : category;
  return {
    items: [...list(source?.products_lessons), ...list(source?.products)],
    collections: list<RawCollection>(collections?.data),
  };
}

type Item = RawCatalogueItem;

/** The products that the filter lets through; those without a lesson are neither done nor to do. */
export function filterByProgress(
  items: readonly Item[],
  filter: LessonFilter,
  isDone: (idlesson: number) => boolean,
): readonly Item[] {
  if (filter === ALL) return items;
  return items.filter((item) => {
    const idlesson = lessonOf(item);
    return idlesson !== undefined && isDone(idlesson) === (filter === DONE);
  });
}

/** The products' brands, sorted by name. */
export function brandsOf(items: readonly Item[]): { id: number; name: string }[] {
  const names = new Map(items.map(({ idbrand, brand }) => [idbrand, brand]));
  return [...names]
    .flatMap(([id, name]) => (id && name ? [{ id, name: String(name) }] : []))
    .sort((one, other) => one.name.localeCompare(other.name));
}

/** Products without a brand always stay. */
export function filterByBrands(items: readonly Item[], brands: readonly number[]): readonly Item[] {
  if (!brands.length) return items;
  return items.filter(({ idbrand }) => !idbrand || brands.includes(idbrand));
}
