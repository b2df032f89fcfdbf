import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Image } from '@/components/common/Image';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { LinkCard } from '@/components/molecules/LinkCard';
import { RatingTextStar } from '@/components/molecules/RatingTextStar';
import { useTexts } from '@/localization/useTexts';
import type { LessonDetail } from '@/records/lessonPage';
import type { ProductDetail } from '@/records/productPage';
import { colors, fonts } from '@/theme/theme';
import { medalsConfig } from '@/utils/medalsConfig';
import { SectionTitle } from './SectionTitle';

/*
 * Cards for a lesson's reviews and quiz results. No page uses them: the lesson page has buttons
 * instead.
 */

type CommentsCardProps = {
  stars: ProductDetail['stars'];
  comments: number | undefined;
  onEvaluations: () => void;
};

export function LearningDetailsCommentsCard(props: CommentsCardProps) {
  const { stars, comments = 0, onEvaluations } = props;
  const { t } = useTexts();
  const counts = [
    t('learning_details_score_count', { count: stars.count_total ?? 0 }),
    t('learning_details_comments_count', { count: comments }),
  ];
  return (
    <Card
      namedByContent
      horizontal
      onPress={onEvaluations}
      backgroundColor={colors.white}
      padding={15}
    >
      <View style={styles.words}>
        <Text style={styles.title}>{t('learning_details_evarage_score')}</Text>
        <Text>{counts.join(' | ')}</Text>
        <Text style={styles.link}>{t('learning_details_link_evaluation')}</Text>
      </View>
      <RatingTextStar>{String(stars.total_average ?? 0)}</RatingTextStar>
    </Card>
  );
}

/** The medals that the member has won in a lesson. */
export function LearningDetailsMedals({ lesson }: { lesson: LessonDetail }) {
  const { t } = useTexts();
  const { medals } = lesson.stats.current;
  return (
    <>
      <SectionTitle label={t('learning_details_medals')} />
      <View style={styles.medals}>
        {(['gold', 'silver', 'bronze'] as const).map((medal) => (
          <View key={medal} style={styles.medal}>
            <Image
              source={medalsConfig[medal].icon}
              label={t(`common_medal_${medal}`)}
              contentFit="contain"
              style={styles.picture}
            />
            <Title label={String(medals[medal])} fontSize={14} level={0} />
          </View>
        ))}
      </View>
    </>
  );
}

type ScoreCardProps = { lesson: LessonDetail; onStatistics?: () => void };

export function LearningDetailsScoreCard({ lesson, onStatistics }: ScoreCardProps) {
  const { t } = useTexts();
  return (
    <LinkCard
      label={t('learning_details_average')}
      link={t('learning_details_statistics_link')}
      withScore={Math.round(lesson.stats.total.quizz.average.score ?? 0)}
      onPress={onStatistics}
    />
  );
}

const styles = StyleSheet.create({
  words: { flex: 1, gap: 5 },
  title: { color: colors.black, fontFamily: fonts.gilroy.bold, fontSize: 18, lineHeight: 22 },
  link: { color: colors.grey, fontFamily: fonts.gilroy.bold, fontSize: 14 },
  medals: { flexDirection: 'row', justifyContent: 'space-around' },
  medal: { alignItems: 'center', gap: 6 },
  picture: { height: 45, width: 45 },
});
