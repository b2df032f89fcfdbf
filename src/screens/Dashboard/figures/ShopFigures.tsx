import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { column, GUTTER, TILE_GAP } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import type { ManagerStats } from '@/records/managerStats';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { FigureCard } from './FigureCard';

type ShopFiguresProps = {
  pos: ManagerStats['pos'];
  /** Colour of the figures, legible on white. */
  color: string;
};

/** Lessons done and quiz score, each compared with the previous period. */
export function ShopFigures({ pos, color }: ShopFiguresProps) {
  const { t } = useTexts();
  const background = useBrand()((s) => s.toolbox.backgroundColor.dashboard, colors.challenge);
  const { lessons_rate_last_period: lessonsBefore, average_quizz_last_period: quizBefore } = pos;
  return (
    <View style={[styles.band, { backgroundColor: background }]}>
      <Image source={flashes.light} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.cards}>
        <FigureCard
          value={pos.lessons_rate}
          whole={100}
          write={(value) => t('DBManager_bockLesson_percentLessonDone', { value })}
          before={lessonsBefore ? t('DBManager_bockLesson_compare', { value: lessonsBefore }) : ''}
          color={color}
        />
        <FigureCard
          value={pos.average_quizz}
          whole={10}
          write={(value) => t('DBManager_bockQuiz_score', { value })}
          before={quizBefore ? t('DBManager_bockQuiz_compare', { value: quizBefore }) : ''}
          color={color}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingVertical: 20 },
  cards: {
    ...column,
    flexDirection: 'row',
    gap: TILE_GAP,
    paddingHorizontal: GUTTER,
  },
});
