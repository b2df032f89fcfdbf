import { StyleSheet, View } from 'react-native';
import { SECTION_GAP } from '@/components/layout/measures';
import { SectionHeader } from '@/components/molecules/SectionHeader';
import { useTexts } from '@/localization/useTexts';
import type { RawFeedLesson } from '@/records/feed';
import { list } from '@/records/values';
import type { Block } from './blocks';
import { LessonRow } from './LessonRow';

type HomeCategoriesCardProps = {
  block: Block<'catalog_category'>;
  onPress: (lesson: RawFeedLesson) => void;
  onPressAll: (idcategory_store: number) => void;
};

/** Categories of the catalogue, each with a row of its lessons. */
export function HomeCategoriesCard({ block, onPress, onPressAll }: HomeCategoriesCardProps) {
  const { t } = useTexts();
  return (
    <View style={styles.rows}>
      {list(block.data?.categories).map(({ idcategory_store, category, lessons }) => (
        <View key={idcategory_store}>
          <SectionHeader
            title={category ?? ''}
            link={block.link?.name || t('home_section_bt_seeall')}
            onPressLink={() => onPressAll(idcategory_store)}
          />
          <LessonRow lessons={lessons} onPress={onPress} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: SECTION_GAP } });
