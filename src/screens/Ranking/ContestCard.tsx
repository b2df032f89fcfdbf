import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Divider } from '@/components/common/Divider';
import { Icon } from '@/components/common/Icon';
import { Image } from '@/components/common/Image';
import { Text } from '@/components/common/Text';
import { GUTTER } from '@/components/layout/measures';
import { useDates } from '@/localization/useDates';
import { useTexts } from '@/localization/useTexts';
import type { RawRankingItem } from '@/records/ranking';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type ContestCardProps = {
  contest: RawRankingItem;
  /** Whether it is archived: then its dates are in other fields. */
  isArchived: boolean;
  onPress: () => void;
};

/** A ranking with a start and an end. */
export function ContestCard({ contest, isArchived, onPress }: ContestCardProps) {
  const { t } = useTexts();
  const dateText = useDates();
  const brand = useBrand();
  const background = brand((s) => s.ranking.classement_archive_current_bg_color, colors.challenge);
  const line = brand((s) => s.home.section.home_section_title_underscore_color, colors.challenge);
  const dates = isArchived
    ? [contest.start_date, contest.end_date]
    : [contest.ranking_start_date, contest.ranking_end_date];
  const words = [
    t('toolbox_generator_details_date_start'),
    t('toolbox_generator_details_date_end'),
  ];
  return (
    <Card
      horizontal
      namedByContent
      onPress={onPress}
      backgroundColor={colors.white}
      style={styles.card}
    >
      <Image
        source={contest.picture_miniature}
        contentFit="cover"
        style={[styles.picture, { backgroundColor: background }]}
      />
      <View style={styles.texts}>
        <Text style={styles.title}>{contest.title}</Text>
        <Divider color={line} />
        <View style={styles.dates}>
          <Icon name="calendar" size={16} color={colors.grey} />
          <View style={styles.lines}>
            {words.map((word, at) => (
              <Text key={word} style={styles.date}>
                {`${word} `}
                <Text style={styles.day}>{dateText(dates[at], 'longDate')}</Text>
              </Text>
            ))}
          </View>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 16, marginHorizontal: GUTTER, minHeight: 130, width: 'auto' },
  picture: { borderBottomLeftRadius: 15, borderTopLeftRadius: 15, width: '32%' },
  texts: { flex: 1, gap: 8, justifyContent: 'center', padding: 12 },
  title: { color: colors.black, fontFamily: fonts.gilroy.bold, fontSize: 18, lineHeight: 22 },
  dates: { flexDirection: 'row', gap: 6 },
  lines: { flex: 1 },
  date: { color: colors.grey, fontSize: 13, lineHeight: 18 },
  day: { fontFamily: fonts.gilroy.bold },
});
