import { StyleSheet } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import type { User } from '@/records/member';
import { fonts } from '@/theme/theme';
import { BattleFigures, type ListedBattles } from './BattleFigures';
import { ItemCard } from './ItemCard';
import { memberName } from './memberName';
import { type RowState, useRowColors } from './rowColors';
import { useIsOpening, useOpenMember } from './useOpenMember';

/** The fields of a member that lists need; not every answer has the optional ones. */
export type ListedMember = Pick<User, 'id' | 'firstname' | 'fullname' | 'username' | 'avatar'> & {
  store?: Pick<User['store'], 'id' | 'name'>;
  stats?: { battle?: ListedBattles };
};

type MemberCardProps = RowState & {
  member: ListedMember;
  showsBattles?: boolean;
  onPress?: () => void;
  /** Opens the member's page: from the picture, or from the whole row if there is no `onPress`. */
  opensProfile?: boolean;
  onOpenProfile?: () => void;
};

/** A member in a list, such as opponents or colleagues. */
export function MemberCard({ member, showsBattles, ...props }: MemberCardProps) {
  const { t } = useTexts();
  const { onPress, opensProfile = false, onOpenProfile, ...state } = props;
  const look = useRowColors(state);
  const openMember = useOpenMember();
  const isOpening = useIsOpening(member.id);
  const name = memberName(member);
  const hasPictureButton = opensProfile && onPress !== undefined;

  function open() {
    void openMember(member);
    onOpenProfile?.();
  }

  return (
    <ItemCard
      {...state}
      look={look}
      picture={
        <Avatar
          normalSize
          size={60}
          source={member.avatar}
          loading={isOpening}
          label={`${name}: ${t('onboarding_bubbles_profile_title')}`}
          onPress={hasPictureButton ? open : undefined}
        />
      }
      hasPictureButton={hasPictureButton}
      onPress={onPress ?? (opensProfile ? open : undefined)}
    >
      <Text style={[styles.name, { color: look.title }]}>{name}</Text>
      {member.store?.name && (
        <Text style={[styles.shop, { color: look.subtitle }]}>{member.store.name}</Text>
      )}
      {showsBattles && <BattleFigures battles={member.stats?.battle} color={look.xp} />}
    </ItemCard>
  );
}

const styles = StyleSheet.create({
  name: { fontFamily: fonts.gilroy.bold, fontSize: 16 },
  shop: { fontSize: 14 },
});
