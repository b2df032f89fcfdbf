/*
 * Feeds the three progress filters to the shared Filters component. It keeps no state: the chosen
 * filter and the counts come in as props, and a tap goes straight to setFilter.
 */
import { column, GUTTER } from '@/components/layout/measures';
import { Filters } from '@/components/molecules/Filters';
import { FILTERS_LESSONS_CATEGORIES, type LessonFilter } from '@/constants/enums';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

const { ALL, TODO, DONE } = FILTERS_LESSONS_CATEGORIES;

interface LessonTabsProps {
  filter: LessonFilter;
  setFilter: (filter: LessonFilter) => void;
  /**
   * Passed on for the to-do and done tabs, while the tab for all lessons gets no count.
   */
  counts: { todo: number; done: number };
}

/** Tabs that filter lessons: all, to do or done. */
export function LessonTabs({ filter, setFilter, counts }: LessonTabsProps) {
  // Gives the colour of the active tab, with colors.challenge as the fallback.
  const brand = useBrand();
  return (
    <Filters
      categories={[
        { key: ALL },
        { key: TODO, payload: { count: counts.todo } },
        { key: DONE, payload: { count: counts.done } },
      ]}
      category={filter}
      setCategory={setFilter}
      source="learning_categories_lessons_"
      colors={{
        active: brand((s) => s.learning.color.categories, colors.challenge),
        inactive: colors.grey,
      }}
      contentContainerStyle={{ paddingHorizontal: GUTTER - 10 }}
      style={column}
    />
  );
}
