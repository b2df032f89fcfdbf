import { useTexts } from '@/localization/useTexts';
import { AllMembers } from '../parts/AllMembers';
import type { ChoicesMade } from '../wizard/useChoices';

export function ParticipantsStep({ wizard }: { wizard: ChoicesMade }) {
  const { t } = useTexts();
  return (
    <AllMembers
      wizard={wizard}
      title={t('teamchallenge_step5_sectionmembers', { nb_members: wizard.form.members.length })}
      label={t('teamchallenge_step5_checkallmembers')}
      none={{ text: t('common_no_result') }}
    />
  );
}
