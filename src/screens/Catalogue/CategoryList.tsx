import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { FailureState } from '@/components/common/FailureState';
import { Bone, Pulse } from '@/components/common/Pulse';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER } from '@/components/layout/measures';
import type { CatalogueList } from '@/database/schema';
import { useTexts } from '@/localization/useTexts';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import type { RawCatalogueCategory } from '@/records/catalogue';
import type { RawParentCategory } from '@/records/category';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';
import { pictures } from '@/theme/pictures';
import { useMount } from '@/utils/useMount';
import { LearningCard } from './cards/LearningCard';
import { LearningCategoriesCard } from './cards/LearningCategoriesCard';
import { useCatalogueRequest } from './useCatalogueRequest';

type Entry = RawCatalogueCategory | RawParentCategory;

/** Some brands only have an `idbrand`. */
const keyOf = (entry: Entry) =>
  String(entry.idcategory_store ?? ('idbrand' in entry && entry.idbrand));

const isParent = (_entry: Entry, name: CatalogueList): _entry is RawParentCategory =>
  name.endsWith('_parents');

interface CategoryListProps {
  header: ReactNode;
  name: CatalogueList;
  /** Undefined: all entries are shown. */
  isShown?: (entry: Entry) => boolean;
  /** Counts only lessons with a quiz, and requests the catalogue on each visit. */
  typeCollection?: boolean | undefined;
  onPressCategory: (category: RawCatalogueCategory) => void;
  onPressParent?: (parent: RawParentCategory) => void;
}

function Skeletons() {
  return (
    <Pulse style={styles.bones}>
      {[1, 2, 3, 4, 5].map((index) => (
        <Bone key={index} height={115} />
      ))}
    </Pulse>
  );
}

/** A part of the catalogue: its categories, brands or groups, each with the member's progress. */
export function CategoryList({ header, name, isShown, ...props }: CategoryListProps) {
  const { typeCollection = false } = props;
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  // What is new in the catalogue counts as seen.
  useMount(() => dispatch(actions.auth.removeNewsNotifs()));
  usePreloadScreens(
    () => import('./LearningLessonsV3Collection'),
    () => import('./LearningSearchV2'),
    () => import('@/screens/Lesson/LearningDetails'),
    () => import('@/screens/Lesson/collection/LearningDetailsCollection'),
  );
  const {
    entries: held,
    refresh,
    isRefreshing,
    ...request
  } = useCatalogueRequest(name, typeCollection);
  const all: readonly Entry[] = held ?? [];
  const entries = isShown ? all.filter(isShown) : all;

  function card(entry: Entry) {
    if (isParent(entry, name)) {
      const open = () => props.onPressParent?.(entry);
      return <LearningCategoriesCard item={entry} onPress={open} />;
    }
    return (
      <LearningCard
        item={entry}
        typeCollection={typeCollection}
        onPress={() => props.onPressCategory(entry)}
      />
    );
  }

  function nothing() {
    if (held) {
      return <EmptyState picture={pictures.coffee} text={t('learning_categories_empty')} />;
    }
    if (!request.hasFailed) return <Skeletons />;
    return <FailureState fault={request.fault} onRetry={refresh} isTrying={isRefreshing} />;
  }

  return (
    <AppLayout
      name="onboarding_bubbles_learning_title"
      header={header}
      refreshingState={isRefreshing}
      onRefreshMethod={refresh}
      listKey={name}
      list={{
        data: entries,
        keyExtractor: keyOf,
        renderItem: ({ item }) => <View style={styles.row}>{card(item)}</View>,
        ListEmptyComponent: nothing(),
        contentContainerStyle: styles.list,
      }}
    />
  );
}

const styles = StyleSheet.create({
  list: { ...column, paddingTop: 8 },
  row: { marginBottom: 18, paddingHorizontal: GUTTER },
  bones: { gap: 18, paddingHorizontal: GUTTER },
});
