import { useIsSmall } from '@/components/layout/useIsSmall';
import { useTexts } from '@/localization/useTexts';
import { NumberSlider } from '../parts/NumberSlider';
import { Section } from '../parts/Section';
import { TextSection } from '../parts/TextSection';
import type { ChoicesMade } from '../wizard/useChoices';
import { ImageSection } from './ImageSection';

const DAYS = { from: 2, to: 10 };

/** Duration, title, description and picture of the challenge. */
export function DetailsStep({ wizard: { form, change } }: { wizard: ChoicesMade }) {
  const { t } = useTexts();
  const isSmall = useIsSmall();
  return (
    <>
      <Section title={t('teamchallenge_step3_sectionduration')}>
        <NumberSlider
          {...DAYS}
          label={t('teamchallenge_step3_sectionduration')}
          value={form.day}
          onChange={(day) => change({ day })}
        />
      </Section>
      <TextSection
        title={t('teamchallenge_step3_sectiontitle')}
        placeholder={t('teamchallenge_step3_sectiontitle_placeholder')}
        most={42}
        value={form.name}
        onChange={(name) => change({ name })}
      />
      <TextSection
        isTextarea
        // Keeps the pictures below partly visible.
        isLow={isSmall}
        title={t('teamchallenge_step3_sectiondescritpion')}
        placeholder={t('teamchallenge_step3_sectiondescritpion_placeholder')}
        most={114}
        value={form.description}
        onChange={(description) => change({ description })}
      />
      <ImageSection chosen={form.image} onChoose={(image) => change({ image })} />
    </>
  );
}
