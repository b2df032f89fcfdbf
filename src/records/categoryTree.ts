import type { RawCategory } from '@/records/category';
import type { Lesson } from '@/records/lesson';
import type { RawLessonMedal } from '@/records/medal';
import { offersToday, type Promotion } from '@/records/promo';
import { colorGenerator, list } from '@/records/values';

/** Data of the launch that complete the lessons of a tree. */
interface Known {
  lessons: readonly Lesson[] | null;
  medals: readonly RawLessonMedal[];
  promotions: readonly Promotion[] | null;
}

/** The launch's categories of one kind, with their lessons and the member's progress. */
export function categoryTreeGenerator(items: readonly RawCategory[] | undefined, known: Known) {
  const offers = offersToday(known.promotions);
  const lessons = new Map(list(known.lessons).map((lesson) => [lesson.id, lesson]));
  return list(items).map((category) => ({
    id: category.idcategory_store || category.idbrand,
    name: category.name,
    illustration: category.logo,
    color: colorGenerator(category.color),
    counters: { lessons: category.lessons_available, product: category.products_available },
    lessons: {
      available: category.lessons_available,
      completed: category.lessons_complete,
      inprogress: category.lessons_progress,
      items: [...list(category.products_lessons), ...list(category.products)].map((entry) => {
        const [first = 0] = list(entry.idlessons);
        return {
          rating: entry.rating,
          isPromo: offers.get(entry.idproduct)?.[0] ?? null,
          lesson: lessons.get(first) ?? null,
          medals: known.medals.filter(({ idlesson }) => idlesson === first),
        };
      }),
    },
  }));
}

/** All lessons of the tree, each with its category's name. */
export const newsOf = (tree: ReturnType<typeof categoryTreeGenerator>) =>
  tree.flatMap(({ name, lessons }) =>
    lessons.items.map((item) => ({ ...item, categoryName: name, length: lessons.items.length })),
  );
