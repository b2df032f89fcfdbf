import { StyleSheet, View } from 'react-native';
import { StarInput } from '@/components/common/StarInput';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';

type RatingStepProps = { rate: number; onRate: (rate: number) => void };

/** The first step: one to five stars. */
export function RatingStep({ rate, onRate }: RatingStepProps) {
  const { t } = useTexts();
  const question = t('learning_evaluations_title');
  return (
    <View style={styles.step}>
      <Title label={question} color={colors.profil} />
      <StarInput label={question} value={rate} onChange={onRate} />
      <Text aria-live="polite" style={styles.word}>
        {rate > 0 ? `"${t(`survey_evaluation_${rate}`)}"` : ' '}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: 24 },
  word: { fontFamily: fonts.gilroy.bold, fontSize: 20, textAlign: 'center' },
});
