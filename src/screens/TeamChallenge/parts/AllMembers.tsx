import { StyleSheet } from 'react-native';
import type { EmptyStateProps } from '@/components/common/EmptyState';
import { RequestState } from '@/components/common/RequestState';
import type { ChoicesMade } from '../wizard/useChoices';
import { ChoiceCard } from './ChoiceCard';
import { Section } from './Section';

type AllMembersProps = {
  wizard: ChoicesMade;
  title: string;
  /** Label of the card that picks all members. */
  label: string;
  /** Shown if the manager has no team. */
  none: EmptyStateProps;
};

/** Heading of the list of colleagues, with a card that picks them all. */
export function AllMembers({ wizard, title, label, none }: AllMembersProps) {
  const { build, form, change } = wizard;
  const all = build.members.map(({ id }) => id);
  const isWhole = all.length > 0 && all.every((id) => form.members.includes(id));
  return (
    <Section title={title} style={styles.section}>
      {all.length > 0 ? (
        <ChoiceCard
          title={label}
          isChosen={isWhole}
          onPress={() => change({ members: isWhole ? [] : all })}
        />
      ) : (
        <RequestState {...build} empty={none} />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({ section: { marginBottom: 14 } });
