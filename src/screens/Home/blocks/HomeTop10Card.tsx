import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { SectionHeader } from '@/components/molecules/SectionHeader';
import { TilePicture } from '@/components/molecules/TilePicture';
import { TileRow } from '@/components/molecules/TileRow';
import { useTexts } from '@/localization/useTexts';
import type { RawFeedLesson } from '@/records/feed';
import { list } from '@/records/values';
import { colors, fonts } from '@/theme/theme';
import { type Block, pictureOf } from './blocks';
import { CAPTION_HEIGHT } from './lessonTile';
import { TileCaption } from './TileCaption';

const TILE = { width: 130, height: 158 + CAPTION_HEIGHT };
/** Lessons below this rank have no number. */
const LAST_RANK = 10;

type HomeTop10CardProps = {
  block: Block<'top_lesson'>;
  onPress: (lesson: RawFeedLesson) => void;
};

/** Lessons in the order of `idlessons`; `lessons` may contain others. */
function ranked({ data }: Block<'top_lesson'>): RawFeedLesson[] {
  const lessons = new Map(list(data?.lessons).map((lesson) => [String(lesson.idlesson), lesson]));
  return list(data?.idlessons).map(
    (idlesson) => lessons.get(String(idlesson)) ?? { idlesson, title: '', brand: '', products: [] },
  );
}

/** The favourite lessons of the company, each with its place in large figures. */
export function HomeTop10Card({ block, onPress }: HomeTop10CardProps) {
  const { t } = useTexts();
  return (
    <>
      <SectionHeader title={block.title || t('home_section_top', { count: LAST_RANK })} />
      <TileRow
        {...TILE}
        data={ranked(block)}
        keyOf={(lesson) => lesson.idlesson}
        renderTile={(lesson, index) => (
          <Pressable namedByContent waits onPress={() => onPress(lesson)} style={styles.tile}>
            <View>
              <TilePicture source={pictureOf(lesson)} style={styles.picture} />
              {index < LAST_RANK && (
                <Text style={[styles.rank, index >= 9 && styles.twoFigures]}>
                  {String(index + 1)}
                </Text>
              )}
            </View>
            <TileCaption name={lesson.title} />
          </Pressable>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tile: { gap: 8 },
  picture: { height: 165 },
  rank: {
    bottom: -8,
    color: colors.white,
    fontFamily: fonts.montserrat,
    fontSize: 120,
    left: 2,
    letterSpacing: -8,
    lineHeight: 120,
    position: 'absolute',
    textShadowColor: shades.veil,
    textShadowOffset: { height: 2, width: 0 },
    textShadowRadius: 10,
  },
  twoFigures: { fontSize: 96, letterSpacing: -10 },
});
