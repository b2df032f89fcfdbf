import { StyleSheet } from 'react-native';
import { Input } from '@/components/common/Input';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { NumberSlider } from '../parts/NumberSlider';
import { Section } from '../parts/Section';
import type { Wizard } from '../wizard/useWizard';
import { ImageGrid } from './ImageGrid';

const DAYS = { from: 2, to: 10 };
const TITLE = 42;
const DESCRIPTION = 114;

const Counter = ({ text, most }: { text: string; most: number }) => (
  <Text style={styles.counter}>{`(${text.length}/${most})`}</Text>
);

/** How long the challenge runs, what it is called and how it looks. */
export function DetailsStep({ wizard: { form, change } }: { wizard: Wizard }) {
  const { t } = useTexts();
  const field = { backgroundColor: colors.tags, color: colors.profil };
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
      <Section
        title={t('teamchallenge_step3_sectiontitle')}
        end={<Counter text={form.name} most={TITLE} />}
      >
        <Input
          {...field}
          aria-label={t('teamchallenge_step3_sectiontitle')}
          placeholder={t('teamchallenge_step3_sectiontitle_placeholder')}
          placeholderTextColor={colors.grey}
          maxLength={TITLE}
          value={form.name}
          onChangeText={(name) => change({ name })}
        />
      </Section>
      <Section
        title={t('teamchallenge_step3_sectiondescritpion')}
        end={<Counter text={form.description} most={DESCRIPTION} />}
      >
        <Input
          {...field}
          isTextarea
          aria-label={t('teamchallenge_step3_sectiondescritpion')}
          placeholder={t('teamchallenge_step3_sectiondescritpion_placeholder')}
          placeholderTextColor={colors.grey}
          maxLength={DESCRIPTION}
          value={form.description}
          onChangeText={(description) => change({ description })}
        />
      </Section>
      <Section title={t('teamchallenge_step3_sectionpicture')}>
        <ImageGrid chosen={form.image} onChoose={(image) => change({ image })} />
      </Section>
    </>
  );
}

const styles = StyleSheet.create({ counter: { color: colors.grey, fontSize: 13 } });
