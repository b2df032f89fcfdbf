import type { RawCategories, RawCategory, RawCategoryEntry } from '@/records/category';
import type { Lesson } from '@/records/lesson';
import type { RawLessonMedal } from '@/records/medal';
import { type Promotion, type PromotionProduct, promotedProducts } from '@/records/promo';
import { colorGenerator, list } from '@/records/values';

export interface CategoryItem {
  /** The product itself stands in the local database. */
  idproduct: number;
  /** The promotion that the product is part of. */
  isPromo: PromotionProduct | null;
  /** The first of its lessons. */
  lesson: Lesson | null;
  rating: number | null;
  /** What the member has won in that lesson; empty before the first try. */
  medals: { id: number; medal: RawLessonMedal['medal'] }[];
}

export interface CategoryNode {
  id: number | undefined;
  name: string;
  illustration: string;
  color: string | null;
  counters: { lessons: number; product: number };
  lessons: { available: number; completed: number; inprogress: number; items: CategoryItem[] };
}

interface TreeInput {
  categories: Partial<RawCategories>;
  lessons: readonly Lesson[] | null;
  medals: readonly RawLessonMedal[] | null;
  promotions: readonly Promotion[] | null;
}

function byId<Value>(entries: readonly Value[], id: (value: Value) => number): Map<number, Value> {
  // The first of a kind counts.
  return new Map([...entries].reverse().map((value) => [id(value), value]));
}

/** Looks everything up once for all trees: a launch may carry thousands of entries. */
function itemBuilder({ lessons, medals, promotions }: TreeInput) {
  const lessonsById = byId(list(lessons), ({ id }) => id);
  const medalsById = byId(list(medals), ({ idlesson }) => idlesson);
  const promotedById = promotedProducts(promotions);
  return ({ idproduct, idlessons, rating }: RawCategoryEntry): CategoryItem => {
    const [idlesson = Number.NaN] = list(idlessons);
    const medal = medalsById.get(idlesson);
    return {
      idproduct,
      isPromo: promotedById.get(idproduct) ?? null,
      lesson: lessonsById.get(idlesson) ?? null,
      rating,
      medals: medal ? [{ id: idlesson, medal: medal.medal }] : [],
    };
  };
}

function nodeOf(raw: RawCategory, toItem: ReturnType<typeof itemBuilder>): CategoryNode {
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
      items: [...list(raw.products_lessons), ...list(raw.products)].map(toItem),
    },
  };
}

/** The catalogue by category, and what the member has done of it. */
export function categoryTrees(input: TreeInput) {
  const toItem = itemBuilder(input);
  const tree = (raw: RawCategory[] | undefined) => list(raw).map((node) => nodeOf(node, toItem));
  const { products, brands, skills } = input.categories;
  return { products: tree(products), brands: tree(brands), skills: tree(skills) };
}
