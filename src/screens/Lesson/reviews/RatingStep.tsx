import { StyleSheet, View } from 'react-native';
import { LiveRegion } from '@/components/common/LiveRegion';
import { Outcome } from '@/components/common/Outcome';
import { StarInput } from '@/components/common/StarInput';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';

/** Texts for one to five stars. */
const WORDS = [
  'survey_evaluation_1',
  'survey_evaluation_2',
  'survey_evaluation_3',
  'survey_evaluation_4',
  'survey_evaluation_5',
] as const;

type RatingStepProps = {
  rate: number;
  onRate: (rate: number) => void;
  /** Why the review could not be published, if the member has come back from the next step. */
  fault: TextKey | undefined;
};

/** The first step: one to five stars. */
export function RatingStep({ rate, onRate, fault }: RatingStepProps) {
  const { t } = useTexts();
  const word = WORDS[rate - 1];
  const said = word && `"${t(word)}"`;
  const question = t('learning_evaluations_title');
  return (
    <View style={styles.step}>
      <Title label={question} color={colors.profil} />
      <StarInput label={question} value={rate} onChange={onRate} />
      <LiveRegion text={said}>
        <Text style={styles.word}>{said ?? ' '}</Text>
      </LiveRegion>
      <Outcome text={fault && t(fault)} isGood={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: 24 },
  word: { fontFamily: fonts.gilroy.bold, fontSize: 20, textAlign: 'center' },
});
