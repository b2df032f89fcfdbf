/*
 * Splits a category into products and collections, narrows the products first by progress and then
 * by brand, and lays them out in rows under the tabs. useChoice holds both filters and reports
 * them to the analytics, while the medals come from the shared lesson marks, so a new medal moves
 * a product between the tabs on the next render. A tap passes the item on together with the
 * screen's params.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { Title } from '@/components/common/Title';
import { ProductRow } from '@/components/Learning/ProductRow';
import { lessonOf, ROW_BY_ROW, rowsOf } from '@/components/Learning/rows';
import { AppLayout } from '@/components/layout/AppLayout';
import { BackHeader } from '@/components/layout/BackHeader';
import { column } from '@/components/layout/measures';
import { FILTERS_LESSONS_CATEGORIES, type LessonFilter } from '@/constants/enums';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import { useOnFocus } from '@/navigation/useOnFocus';
import { fanalytics } from '@/services/analytics';
import { useLessonMarks } from '@/state/products/lessonMarks';
import { pictures } from '@/theme/pictures';
import { useBrand } from '@/theme/useBrand';
import { toggled } from '@/utils/toggled';
import { BrandChips } from './BrandChips';
import { CollectionRow } from './CollectionRow';
import { brandsOf, contentOf, filterByBrands, filterByProgress } from './categoryContent';
import { LessonTabs } from './LessonTabs';
import { type Origin, openProduct } from './openProduct';

const { ALL, TODO, DONE } = FILTERS_LESSONS_CATEGORIES;

/** The analytics expect `todo` and `done` to be swapped. */
const REPORTED_FILTERS = { all: 'all', todo: 'lessons_did', done: 'lessons_do' };

const screen = 'categorie_view';

/** The member's filters: progress and brands. */
function useChoice() {
  const [filter, setFilter] = useState<LessonFilter>(ALL);
  const [brands, setBrands] = useState<readonly number[]>([]);
  useOnFocus(() => {
    fanalytics.logEvent('category_event', { screen, id_section: REPORTED_FILTERS[filter] });
  }, filter);

  function toggleBrand(idbrand: number) {
    // Kept in a variable because brands still holds the previous choice after setBrands, and the
    // event has to report the new one.
    const latest = toggled(brands, idbrand);
    setBrands(latest);
    fanalytics.logEvent('filter_brand_category_event', { screen, idbrand: latest.join() });
  }

  // True only on the tab for all lessons with no brand chosen. The collections are not filtered,
  // so they show only in this state, and they then take the place of the empty text if there are
  // no products.
  return { filter, setFilter, brands, toggleBrand, isAll: filter === ALL && !brands.length };
}

type LessonListProps = ParamsOf<'lesson_view_V3'> & Origin;

/** The lessons of a category or a brand. Opening another one clears the filters. */
export function LessonList(params: LessonListProps) {
  const { section, idCategoryStore, title } = params;
  // When one of the three values changes, React mounts Lessons anew and the state in useChoice
  // starts over. From "undefined undefined Home" to "undefined undefined Garden" the title alone
  // is enough, while two categories that agree in all three would share their filters.
  return <Lessons key={`${section} ${idCategoryStore} ${title}`} {...params} />;
}

function Lessons(params: LessonListProps) {
  const { productsList, title } = params;
  const { t } = useTexts();
  const hasBrands = useBrand()((s) => s.general.showBrandsCategory, false);
  const { medalOf } = useLessonMarks();
  const { filter, setFilter, brands: chosen, toggleBrand, isAll } = useChoice();

  const { items, collections } = contentOf(productsList);
  // Only undefined means still to do, so a lesson marked 'NONE' is done.
  const isDone = (idlesson: number) => medalOf(idlesson) !== undefined;
  const todo = filterByProgress(items, TODO, isDone);
  // Both lists are built whichever tab is open, because the tabs show their lengths. The brand
  // filter comes afterwards, so choosing a brand shortens the list but leaves the counts alone.
  const done = filterByProgress(items, DONE, isDone);
  const shown = filterByBrands({ all: items, todo, done }[filter], chosen);
  // Taken from all items and not from the shown ones, so the chips to choose from stay while the
  // filters narrow the list.
  const brands = brandsOf(items);

  return (
    <AppLayout
      header={
        <>
          <BackHeader onBack={() => back()}>
            <Title label={title} level={1} />
          </BackHeader>
          {items.length > 0 && (
            <LessonTabs
              filter={filter}
              setFilter={setFilter}
              counts={{ todo: todo.length, done: done.length }}
            />
          )}
        </>
      }
      listKey={filter}
      list={{
        data: rowsOf(shown),
        keyExtractor: (row) => String(row[0]?.idproduct),
        // A row is wide only if none of its products has a lesson. A single product with a lesson
        // makes isWide false for the whole row.
        renderItem: ({ item: row }) => (
          <ProductRow
            hasMedals
            items={row}
            isWide={row.every((item) => lessonOf(item) === undefined)}
            onPress={(item) => openProduct(item, params)}
          />
        ),
        ListEmptyComponent:
          isAll && collections.length ? undefined : (
            <EmptyState
              picture={pictures.coffee}
              text={t(chosen.length ? 'learning_lessons_empty_filters' : 'learning_lessons_empty')}
            />
          ),
        contentContainerStyle: styles.list,
        ...ROW_BY_ROW,
      }}
    >
      {hasBrands && brands.length > 0 && (
        <BrandChips brands={brands} chosen={chosen} onToggle={toggleBrand} />
      )}
      {isAll && <CollectionRow collections={collections} />}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  list: { ...column, paddingTop: 14 },
});
