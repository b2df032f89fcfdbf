import { StyleSheet } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Card } from '@/components/common/Card';
import { Icon } from '@/components/common/Icon';
import { Text } from '@/components/common/Text';
import { memberName } from '@/components/Members/memberName';
import { PROFILE_MODE } from '@/constants/enums';
import type { User } from '@/records/member';
import { colors, fonts } from '@/theme/theme';

type ProfileMemberCardProps = {
  member: User;
  /** The row shows a spinner until the returned promise settles. */
  onPress?: ((member: User) => unknown) | undefined;
};

/** A colleague in the shop's list; only the user name if the profile isn't public. */
export function ProfileMemberCard({ member, onPress }: ProfileMemberCardProps) {
  const isPublic = member.type === PROFILE_MODE.PUBLIC;
  return (
    <Card
      horizontal
      waits
      namedByContent
      backgroundColor={colors.white}
      onPress={isPublic && onPress ? () => onPress(member) : undefined}
      style={styles.row}
    >
      <Avatar normalSize size={50} source={isPublic ? member.avatar : null} />
      <Text style={styles.name}>{isPublic ? memberName(member) : member.username}</Text>
      {!isPublic && <Icon name="lock" size={18} color={colors.grey} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 15, minHeight: 87, padding: 15 },
  // Lets a long user name wrap: in browsers it would overflow the card.
  name: { flex: 1, fontFamily: fonts.gilroy.bold, fontSize: 18, lineHeight: 22, minWidth: 0 },
});
