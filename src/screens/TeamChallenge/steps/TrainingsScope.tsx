import { RequestState } from '@/components/common/RequestState';
import { useTexts } from '@/localization/useTexts';
import { Section } from '../parts/Section';
import type { ChoicesMade } from '../wizard/useChoices';
import { ScopeRows } from './ScopeRows';

/** Choice of categories and brands. Their lessons follow as rows of the page. */
export function TrainingsScope({ wizard }: { wizard: ChoicesMade }) {
  const { t } = useTexts();
  const { build, form } = wizard;
  return (
    <>
      <ScopeRows wizard={wizard} />
      <Section title={t('teamchallenge_step2_trainings_sectionproducts')}>
        {form.categories.length + form.brands.length > 0 && (
          <RequestState
            {...build}
            empty={!build.lessons.length && { text: t('common_no_result') }}
          />
        )}
      </Section>
    </>
  );
}
