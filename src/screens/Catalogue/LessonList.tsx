import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { ProductRow } from '@/components/Learning/ProductRow';
import { lessonOf, ROW_BY_ROW, rowsOf } from '@/components/Learning/rows';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER, WIDEST } from '@/components/layout/measures';
import { Filters } from '@/components/molecules/Filters';
import { TileRow } from '@/components/molecules/TileRow';
import { FILTERS_LESSONS_CATEGORIES, type LessonFilter } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import { useOnFocus } from '@/navigation/useOnFocus';
import { fanalytics } from '@/services/analytics';
import { useLessonMarks } from '@/state/products/lessonMarks';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { BrandChips } from './BrandChips';
import { LearningCollectionCard } from './cards/LearningCollectionCard';
import { ListHead } from './ListHead';
import { openCollection, openProduct } from './openProduct';
import { brandsOf, filtered, ofBrands, shelfOf } from './shelf';

const { ALL, TODO, DONE } = FILTERS_LESSONS_CATEGORIES;

/** The reports call these two by each other's name, and are read that way. */
const REPORTED_FILTERS = { all: 'all', todo: 'lessons_did', done: 'lessons_do' };

const screen = 'categorie_view';

/** The lessons of a category or a brand. */
export function LessonList(params: ParamsOf<'lesson_view_V3'>) {
  const { productsList, title, goBackHome } = params;
  const { t } = useTexts();
  const brand = useBrand();
  const { width } = useWindowDimensions();
  const { medalOf } = useLessonMarks();
  const [filter, setFilter] = useState<LessonFilter>(ALL);
  const [chosen, setChosen] = useState<readonly number[]>([]);
  useOnFocus(() => {
    fanalytics.logEvent('category_event', { screen, id_section: REPORTED_FILTERS[filter] });
  }, filter);

  const { items, collections } = shelfOf(productsList);
  const isDone = (idlesson: number) => medalOf(idlesson) !== undefined;
  const todo = filtered(items, TODO, isDone);
  const done = filtered(items, DONE, isDone);
  const shown = ofBrands({ all: items, todo, done }[filter], chosen);
  const next = ofBrands(todo, chosen)[0];
  const isWhole = filter === ALL && !chosen.length;
  const brands = brandsOf(items);

  function toggle(idbrand: number) {
    const rest = chosen.filter((id) => id !== idbrand);
    const latest = rest.length < chosen.length ? rest : [...chosen, idbrand];
    setChosen(latest);
    fanalytics.logEvent('filter_brand_category_event', { screen, idbrand: latest.join() });
  }

  return (
    <AppLayout
      header={
        <View>
          <ListHead title={title} onBack={() => (goBackHome ? go(ROUTES.APP.HOME.HOME) : back())} />
          {items.length > 0 && (
            <Filters
              categories={[
                { key: ALL },
                { key: TODO, payload: { count: todo.length } },
                { key: DONE, payload: { count: done.length } },
              ]}
              category={filter}
              setCategory={setFilter}
              source="learning_categories_lessons_"
              colors={{
                active: brand((s) => s.learning.color.categories, colors.challenge),
                inactive: colors.grey,
              }}
              contentContainerStyle={styles.tabs}
            />
          )}
        </View>
      }
      listKey={filter}
      list={{
        data: rowsOf(shown),
        keyExtractor: (row) => String(row[0]?.idproduct),
        renderItem: ({ item: row }) => (
          <ProductRow
            items={row}
            next={next}
            isWide={row[0] && lessonOf(row[0]) === undefined}
            onPress={(item) => openProduct(item, params)}
          />
        ),
        ListEmptyComponent:
          isWhole && collections.length ? undefined : (
            <EmptyState
              picture={pictures.coffee}
              text={t(isWhole ? 'learning_lessons_empty' : 'learning_lessons_empty_filters')}
            />
          ),
        contentContainerStyle: styles.list,
        ...ROW_BY_ROW,
      }}
    >
      {brand((s) => s.general.showBrandsCategory, false) && brands.length > 1 && (
        <BrandChips brands={brands} chosen={chosen} onToggle={toggle} />
      )}
      {isWhole && (
        <View style={styles.collections}>
          <TileRow
            data={collections}
            keyOf={({ idcollection }) => idcollection}
            width={Math.min(width, WIDEST) - 2 * GUTTER}
            height={215}
            renderTile={(item) => (
              <LearningCollectionCard
                item={item}
                medal={medalOf(item.lesson?.idlesson)}
                onPress={() => openCollection(item)}
              />
            )}
          />
        </View>
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: GUTTER - 10 },
  list: { alignSelf: 'center', maxWidth: WIDEST, paddingTop: 4, width: '100%' },
  collections: { marginBottom: 24 },
});
