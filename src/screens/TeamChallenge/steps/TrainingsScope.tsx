import { useTexts } from '@/localization/useTexts';
import { Section } from '../parts/Section';
import type { Wizard } from '../wizard/useWizard';
import { Awaited } from './Awaited';
import { ScopeRows } from './ScopeRows';

/** The lessons that can be picked now: those of the chosen categories and brands. */
export function shownLessons({ build, form }: Wizard) {
  const isChosen = form.categories.length + form.brands.length > 0;
  const isThere = build.scope === 'trainings' && isChosen && !build.isAsking && !build.fault;
  return isThere ? build.lessons : [];
}

/** Leads to the lessons, which stand below as rows of the page. */
export function TrainingsScope({ wizard }: { wizard: Wizard }) {
  const { t } = useTexts();
  const { build, form } = wizard;
  return (
    <>
      <ScopeRows wizard={wizard} />
      <Section title={t('teamchallenge_step2_trainings_sectionproducts')}>
        {form.categories.length + form.brands.length > 0 && (
          <Awaited build={build} isEmpty={build.lessons.length === 0} />
        )}
      </Section>
    </>
  );
}
