import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import type { RawFeedLesson } from '@/records/feed';
import { list } from '@/records/values';
import { type Block, pictureOf } from './blocks';
import { HomeCatCard } from './HomeCatCard';
import { SECTION_GAP } from './measures';
import { SectionHeader } from './SectionHeader';
import { TileRow } from './TileRow';
import { useLessonMarks } from './useLessonMarks';

type HomeCategoriesCardProps = {
  block: Block<'catalog_category'>;
  onPress: (lesson: RawFeedLesson) => void;
  onPressAll: (idcategory_store: number) => void;
};

/** Categories of the catalogue, each with a row of its lessons. */
export function HomeCategoriesCard({ block, onPress, onPressAll }: HomeCategoriesCardProps) {
  const { t } = useTexts();
  const { medalOf } = useLessonMarks();
  return (
    <View style={styles.rows}>
      {list(block.data?.categories).map(({ idcategory_store, category, lessons }) => (
        <View key={idcategory_store}>
          <SectionHeader
            title={category ?? ''}
            link={block.link?.name || t('home_section_bt_seeall')}
            onPressLink={() => onPressAll(idcategory_store)}
          />
          {list(lessons).length > 0 && (
            <TileRow
              data={list(lessons)}
              keyOf={(lesson) => lesson.idlesson}
              width={110}
              height={175}
              renderTile={(lesson) => (
                <HomeCatCard
                  name={lesson.title}
                  brand={lesson.brand}
                  picture={pictureOf(lesson)}
                  width={110}
                  height={175}
                  medal={medalOf(lesson.idlesson)}
                  onPress={() => onPress(lesson)}
                />
              )}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: SECTION_GAP } });
