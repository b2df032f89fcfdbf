import { StyleSheet } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { Awaited } from '../parts/Awaited';
import { ChoiceCard } from '../parts/ChoiceCard';
import { Section } from '../parts/Section';
import type { ChoicesMade } from '../wizard/useChoices';

/** Heads the colleagues, who stand below as rows of the page. */
export function ParticipantsStep({ wizard }: { wizard: ChoicesMade }) {
  const { t } = useTexts();
  const { build, form, change } = wizard;
  const all = build.members.map(({ id }) => id);
  const isWhole = all.length > 0 && all.every((id) => form.members.includes(id));
  return (
    <Section
      title={t('teamchallenge_step5_sectionmembers', { nb_members: form.members.length })}
      style={styles.section}
    >
      {all.length > 0 ? (
        <ChoiceCard
          title={t('teamchallenge_step5_checkallmembers')}
          isChosen={isWhole}
          onPress={() => change({ members: isWhole ? [] : all })}
        />
      ) : (
        <Awaited {...build} empty={{ text: t('common_no_result') }} />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({ section: { marginBottom: 14 } });
