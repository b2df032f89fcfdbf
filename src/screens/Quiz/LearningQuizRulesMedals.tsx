import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import type { RawQuizMedal } from '@/records/quiz';
import { colors, fonts } from '@/theme/theme';
import { medalOf } from './medalOf';

/** The medals to win, with their points and the score that each needs. */
export function LearningQuizRulesMedals({ medals }: { medals: readonly RawQuizMedal[] }) {
  const { t } = useTexts();
  return (
    <View style={styles.row}>
      {medals.map(({ name, xp, score }) => {
        const { icon, color } = medalOf(name);
        return (
          <View key={name} style={styles.medal}>
            <Image source={icon} contentFit="contain" style={styles.picture} />
            <View style={[styles.xp, { backgroundColor: color }]}>
              <Title level={0} fontSize={14} color={colors.profil} label={`+${xp} XP`} />
            </View>
            <Text style={styles.score}>{`${t('learning_quiz_rules_score')}\n${score} / 10`}</Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: 10, justifyContent: 'center' },
  medal: {
    alignItems: 'center',
    backgroundColor: colors.tags,
    borderRadius: 20,
    flex: 1,
    gap: 10,
    maxWidth: 130,
    paddingHorizontal: 4,
    paddingVertical: 16,
  },
  picture: { height: 72, width: 72 },
  xp: { borderRadius: 16, paddingHorizontal: 12, paddingVertical: 6 },
  score: { color: colors.grey, fontFamily: fonts.gilroy.bold, fontSize: 14, textAlign: 'center' },
});
