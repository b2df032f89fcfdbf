/*
 * Shows a member as a ChoiceCard with name and avatar. Whether the member is chosen, and what a
 * press does, pass straight through to that card, so the list around it must hold the choice.
 */
import { StyleSheet } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { memberName } from '@/components/Members/memberName';
import type { User } from '@/records/member';
import { ChoiceCard } from './ChoiceCard';

type ColleagueCardProps = { member: User; isChosen: boolean; onPress: () => void };

/** Somebody who may take part. */
export function ColleagueCard({ member, ...choice }: ColleagueCardProps) {
  return (
    <ChoiceCard
      {...choice}
      title={memberName(member)}
      picture={<Avatar normalSize size={40} source={member.avatar} />}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({ card: { marginBottom: 12 } });
