import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Image } from '@/components/common/Image';
import { Progress } from '@/components/common/Progress';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import type { RawCatalogueCategory } from '@/records/catalogue';
import type { MedalSummary } from '@/records/profile';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

const MEDALS = ['gold', 'silver', 'bronze'] as const;

type ProfileLessonCardProps = {
  lesson: RawCatalogueCategory;
  medals: MedalSummary | undefined;
  onPress: () => void;
};

/** How far the member has come in a category or brand. */
export function ProfileLessonCard({ lesson, medals, onPress }: ProfileLessonCardProps) {
  const { t } = useTexts();
  const color = useBrand()((s) => s.general.progressBar, colors.defi);
  const { name, lessons_complete, lessons_quizz_available: available } = lesson;
  const done = lessons_complete || 0;
  const progress = Math.min(100, Math.round((100 * done) / available));
  return (
    <Card namedByContent backgroundColor={colors.white} onPress={onPress} style={styles.card}>
      <View style={styles.words}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.count}>{t('profile_lessons_completed', { count: done })}</Text>
      </View>
      <View style={styles.medals}>
        {MEDALS.map((medal) => {
          const count = medals?.[medal] || 0;
          return (
            <View key={medal} style={styles.medal}>
              <Image
                source={pictures.medals[medal]}
                label={t(`common_medal_${medal}`)}
                contentFit="contain"
                style={[styles.picture, count === 0 && styles.toWin]}
              />
              <View style={styles.disc}>
                <Text style={styles.figure}>{String(count)}</Text>
              </View>
            </View>
          );
        })}
      </View>
      <Progress
        noTooltip
        progress={progress}
        height={12}
        progressColor={color}
        backgroundColor={shades.chip}
        radiusConfig={EDGE}
      />
    </Card>
  );
}

const EDGE = { borderTopLeftRadius: 0, borderTopRightRadius: 0 };

const styles = StyleSheet.create({
  card: {
    flexBasis: '40%',
    flexGrow: 1,
    overflow: 'hidden',
    width: undefined,
  },
  words: { alignItems: 'center', gap: 4, paddingHorizontal: 10, paddingTop: 16 },
  name: {
    color: colors.black,
    fontFamily: fonts.gilroy.bold,
    lineHeight: 20,
    maxWidth: '100%',
    textAlign: 'center',
  },
  count: { color: colors.grey, fontSize: 13, lineHeight: 17, textAlign: 'center' },
  // Aligns the medals at the bottom, even beside a card with a longer name.
  medals: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginTop: 'auto',
    paddingBottom: 18,
    paddingTop: 14,
  },
  medal: { alignItems: 'center', gap: 6 },
  picture: { height: 56, width: 40 },
  toWin: { opacity: 0.3 },
  disc: {
    alignItems: 'center',
    backgroundColor: shades.sunk,
    borderRadius: 20,
    height: 34,
    justifyContent: 'center',
    minWidth: 34,
    paddingHorizontal: 6,
  },
  figure: { color: colors.black, fontFamily: fonts.gilroy.bold, fontSize: 13 },
});
