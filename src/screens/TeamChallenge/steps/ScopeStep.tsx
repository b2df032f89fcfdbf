import { RequestState } from '@/components/common/RequestState';
import { Text } from '@/components/common/Text';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import type { ChallengeScope } from '@/records/teamChallenge';
import type { ChoicesMade } from '../wizard/useChoices';
import { OptionGrid } from './OptionGrid';
import { QuizScope } from './QuizScope';
import { stepStyles } from './stepStyles';
import { TrainingsScope } from './TrainingsScope';

export const SCOPE_INTROS: Record<ChallengeScope, TextKey> = {
  trainings: 'teamchallenge_step2_trainings_description',
  quiz: 'teamchallenge_step2_quiz_description',
  brands: 'teamchallenge_step2_brands_description',
  categories: 'teamchallenge_step2_categories_description',
};

/** Choice of lessons, questions, brands or categories, depending on the kind of challenge. */
export function ScopeStep({ wizard }: { wizard: ChoicesMade }) {
  const { t } = useTexts();
  const { settings, scope } = wizard.build;
  if (!settings) return <RequestState {...wizard.build} />;
  return (
    <>
      <Text style={stepStyles.lead}>{t(SCOPE_INTROS[scope ?? 'categories'])}</Text>
      {scope === 'trainings' && <TrainingsScope wizard={wizard} />}
      {scope === 'quiz' && <QuizScope wizard={wizard} />}
      {(scope === 'brands' || scope === 'categories') && (
        <OptionGrid kind={scope} wizard={wizard} />
      )}
    </>
  );
}
