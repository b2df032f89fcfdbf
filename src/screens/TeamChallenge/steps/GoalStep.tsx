import { StyleSheet, View } from 'react-native';
import { RequestState } from '@/components/common/RequestState';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { useAppSelector } from '@/state/store';
import { ChoiceCard } from '../parts/ChoiceCard';
import type { ChoicesMade } from '../wizard/useChoices';
import { stepStyles } from './stepStyles';

/** Choice of the kind of challenge. */
export function GoalStep({ wizard }: { wizard: ChoicesMade }) {
  const { t } = useTexts();
  const goals = useAppSelector((state) => state.challenges.data.goals) ?? [];
  return (
    <>
      <Text style={stepStyles.lead}>{t('teamchallenge_step1_description')}</Text>
      <View role="radiogroup" aria-label={t('teamchallenge_step1_title')} style={styles.goals}>
        {goals.map(({ idachievement, title }) => (
          <ChoiceCard
            key={idachievement}
            isSingle
            title={title}
            isChosen={wizard.form.goal === idachievement}
            onPress={() => wizard.pickGoal(idachievement)}
          />
        ))}
      </View>
      {goals.length === 0 && (
        <RequestState {...wizard.build} empty={{ text: t('common_no_result') }} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ goals: { gap: 14, paddingBottom: 24 } });
