import { useTexts } from '@/localization/useTexts';
import { OptionRow } from '../parts/OptionRow';
import { Section } from '../parts/Section';
import type { ChoicesMade } from '../wizard/useChoices';

/** Choice of the categories and brands that the lessons or questions come from. */
export function ScopeRows({ wizard: { build, form, choose } }: { wizard: ChoicesMade }) {
  const { t } = useTexts();
  return (
    <>
      <Section title={t('teamchallenge_step2_sectioncategories')}>
        <OptionRow
          options={build.categories}
          chosen={form.categories}
          onChoose={(id) => choose('categories', id)}
        />
      </Section>
      <Section title={t('teamchallenge_step2_sectionbrands')}>
        <OptionRow
          options={build.brands}
          chosen={form.brands}
          onChoose={(id) => choose('brands', id)}
        />
      </Section>
    </>
  );
}
