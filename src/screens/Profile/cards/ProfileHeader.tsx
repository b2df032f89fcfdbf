import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { UserCard } from '@/components/Members/UserCard';
import type { PosDetail } from '@/records/pos';
import type { Profile } from '@/records/profile';
import { ProfilePosCard } from './ProfilePosCard';
import { useLevel } from './useLevel';

type ProfileHeaderProps = Pick<ComponentProps<typeof UserCard>, 'points' | 'like'> & {
  member: Profile;
  /** Shows the member's shop instead, once it has loaded. */
  isPos: boolean;
  pos: PosDetail | null | undefined;
};

/** The card at the top of a profile. */
export function ProfileHeader({ member, isPos, pos, ...own }: ProfileHeaderProps) {
  const level = useLevel(member);
  if (!isPos) return <UserCard {...level} {...own} member={member} style={styles.card} />;
  return pos && <ProfilePosCard pos={pos} rank={member.stats.rank.pos} style={styles.card} />;
}

const styles = StyleSheet.create({
  // Keeps the page's colour visible on both sides.
  card: { alignSelf: 'center', maxWidth: 400, minWidth: 260, width: '67%' },
});
