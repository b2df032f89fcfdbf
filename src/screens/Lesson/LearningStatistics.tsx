import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { shades } from '@/components/common/shades';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER } from '@/components/layout/measures';
import { PageSheet } from '@/components/layout/PageSheet';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { fanalytics } from '@/services/analytics';
import { useLesson, useProduct } from '@/state/products/useProduct';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useMount } from '@/utils/useMount';
import { figuresOf, shareOf } from './statistics/figures';
import { LearningStatisticsCards } from './statistics/LearningStatisticsCards';
import { LearningStatisticsHeader } from './statistics/LearningStatisticsHeader';
import { LearningStatisticsMedals } from './statistics/LearningStatisticsMedals';

const VIEW = 'view_learning_stat';

/** Statistics of a lesson: the colleagues' results and the member's own. */
export default function LearningStatistics() {
  const { idlesson, idproduct } = useParams(ROUTES.APP.LEARNING.STATISTICS);
  const { t } = useTexts();
  const lesson = useLesson(idlesson);
  const product = useProduct(idproduct);
  const background = useBrand()((s) => s.learning.backgroundColor.general, colors.challenge);
  const { medals } = lesson?.stats.total ?? {};
  const { score, scoreOfMonth, durations, completed } = figuresOf(lesson?.stats);

  useMount(() => fanalytics.logScreenView(VIEW));

  const { battle, challenge, defi, profil, white } = colors;
  const cards = [
    {
      title: t('learning_statistics_card_score_average'),
      value: score,
      isScore: true,
      backgroundColor: battle,
      color: profil,
    },
    {
      title: t('learning_statistics_card_completed', { count: completed }),
      value: String(completed),
      backgroundColor: challenge,
      color: white,
    },
    {
      title: t('learning_statistics_card_duration'),
      value: durations,
      backgroundColor: defi,
      color: profil,
    },
    {
      title: t('learning_statistics_card_score_month'),
      value: scoreOfMonth,
      isScore: true,
      backgroundColor: shades.ash,
      color: profil,
    },
  ];

  return (
    <AppLayout
      header={
        <LearningStatisticsHeader
          name={product?.name ?? lesson?.name}
          brandName={product?.brand.name || lesson?.brand?.name}
          onClose={() => back()}
        />
      }
    >
      <View style={[styles.band, { backgroundColor: background }]}>
        <Image source={flashes.light} contentFit="cover" style={StyleSheet.absoluteFill} />
        <LearningStatisticsMedals
          shares={{
            gold: shareOf(medals?.gold, medals?.total),
            silver: shareOf(medals?.silver, medals?.total),
            bronze: shareOf(medals?.bronze, medals?.total),
          }}
        />
      </View>
      <PageSheet style={styles.sheet}>
        <LearningStatisticsCards cards={cards} />
      </PageSheet>
    </AppLayout>
  );
}

/** The band goes on behind the sheet's round corners. */
const CORNER = 25;

const styles = StyleSheet.create({
  band: { paddingBottom: 20 + CORNER, paddingTop: 20 },
  sheet: { marginTop: -CORNER, padding: GUTTER },
});
