import type { RawCategory, RawCategoryEntry, RawParentCategory } from '@/records/category';
import type { Lesson } from '@/records/lesson';
import type { RawLessonMedal } from '@/records/medal';
import type { Promotion, PromotionProduct } from '@/records/promo';
import { colorGenerator } from '@/records/values';

export interface CategoryItem {
  /** The promotion that the product is part of. */
  isPromo: PromotionProduct | null;
  lesson: Lesson | null | undefined;
  rating: number | null;
  medals: { id: number; medal: RawLessonMedal['medal'] }[] | null;
}

export interface CategoryNode {
  id: number | undefined;
  name: string;
  illustration: string;
  color: string | null;
  counters: { lessons: number; product: number };
  lessons: { available: number; completed: number; inprogress: number; items: CategoryItem[] };
}

/** A lesson of a novelty category, with the category's name and how many it holds. */
export interface NewsEntry extends CategoryItem {
  categoryName: string;
  length: number;
}

/** The catalogue by category, and what the member has done of it. */
export interface CategoryTrees {
  member_lessons: number[];
  products: CategoryNode[] | null;
  brands: CategoryNode[] | null;
  skills: CategoryNode[] | null;
  news: NewsEntry[] | null;
  products_parents: RawParentCategory[] | null;
  skills_parents: RawParentCategory[] | null;
}

interface TreeInput {
  items: readonly RawCategory[] | undefined;
  lessons: readonly Lesson[];
  memberLessons: readonly RawLessonMedal[];
  promo: readonly Promotion[];
}

type ToItem = (entry: RawCategoryEntry) => CategoryItem;

function byId<Value>(entries: readonly Value[], id: (value: Value) => number): Map<number, Value> {
  // The first of a kind counts.
  return new Map([...entries].reverse().map((value) => [id(value), value]));
}

/** Looks everything up once for the whole tree: a launch may carry thousands of entries. */
function itemBuilder({ lessons, memberLessons, promo }: TreeInput): ToItem {
  const lessonsById = byId(lessons, ({ id }) => id);
  const medalsById = byId(memberLessons, ({ idlesson }) => idlesson);
  const promoted = promo.flatMap(({ groups }) => groups.flatMap(({ products }) => products));
  const promotedById = byId(promoted, ({ id }) => id);
  return ({ idproduct, idlessons, rating }) => {
    const [idlesson] = idlessons ?? [];
    const medal = idlesson === undefined ? undefined : medalsById.get(idlesson);
    return {
      isPromo: promotedById.get(idproduct) ?? null,
      lesson: idlessons ? lessonsById.get(idlesson as number) : null,
      rating,
      medals: idlessons ? (medal ? [{ id: medal.idlesson, medal: medal.medal }] : []) : null,
    };
  };
}

function nodeOf(raw: RawCategory, toItem: ToItem): CategoryNode {
  return {
    id: raw.idcategory_store || raw.idbrand,
    name: raw.name,
    illustration: raw.logo,
    color: colorGenerator(raw.color),
    counters: { lessons: raw.lessons_available, product: raw.products_available },
    lessons: {
      available: raw.lessons_available,
      completed: raw.lessons_complete,
      inprogress: raw.lessons_progress,
      items: [...raw.products_lessons, ...raw.products].map(toItem),
    },
  };
}

export function categoryTreeGenerator(input: TreeInput): CategoryNode[] {
  const toItem = itemBuilder(input);
  return (input.items ?? []).map((raw) => nodeOf(raw, toItem));
}

export function newsOf(novelty: readonly CategoryNode[]): NewsEntry[] {
  const lengths = new Map(
    [...novelty].reverse().map(({ name, lessons }) => [name, lessons.items.length]),
  );
  return novelty.flatMap(({ name, lessons }) =>
    lessons.items.map((item) => ({ ...item, categoryName: name, length: lengths.get(name) ?? 0 })),
  );
}
