import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import type { User } from '@/records/member';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { fonts } from '@/theme/theme';
import { numberWithSpaces } from '@/utils/numbers';
import { BattleFigures, type ListedBattles } from './BattleFigures';
import { ItemCard } from './ItemCard';
import { memberName } from './memberName';
import { type RowColors, type RowState, useRowColors } from './rowColors';
import { useIsOpening, useOpenMember } from './useOpenMember';

/** What lists know of a member; the answers differ in how much they tell. */
type ListedMember = Pick<User, 'id' | 'firstname' | 'fullname' | 'username' | 'avatar'> &
  Partial<Pick<User, 'level' | 'xp' | 'rank_xp'>> & {
    store?: Pick<User['store'], 'id' | 'name'>;
    stats?: { battle?: ListedBattles };
  };

/** What a row tells of the member's play: XP (in a filtered ranking those of the filter alone). */
type Figures = 'xp' | 'rankXp' | 'battles';

type MemberCardProps = RowState & {
  member: ListedMember;
  figures?: Figures;
  onPress?: () => void;
  /** Leads to the member's page: by the picture, and by the whole row unless it has an `onPress`. */
  opensProfile?: boolean;
  onOpenProfile?: () => void;
};

/** A member in a list: a ranking, a choice of opponents, of colleagues. */
export function MemberCard({ member, figures, ...props }: MemberCardProps) {
  const { t } = useTexts();
  const { onPress, opensProfile = false, onOpenProfile, ...state } = props;
  const look = useRowColors(state);
  const openMember = useOpenMember();
  const isOpening = useIsOpening(member.id);
  const name = memberName(member);
  const isApart = opensProfile && onPress !== undefined;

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
          onPress={isApart ? open : undefined}
        />
      }
      isPictureApart={isApart}
      onPress={onPress ?? (opensProfile ? open : undefined)}
    >
      <Text style={[styles.name, { color: look.title }]}>{name}</Text>
      {member.store?.name && (
        <Text style={[styles.shop, { color: look.subtitle }]}>{member.store.name}</Text>
      )}
      {figures === 'battles' && <BattleFigures battles={member.stats?.battle} color={look.xp} />}
      {(figures === 'xp' || figures === 'rankXp') && (
        <Xp member={member} isFiltered={figures === 'rankXp'} look={look} />
      )}
    </ItemCard>
  );
}

type XpProps = { member: ListedMember; isFiltered: boolean; look: RowColors };

function Xp({ member, isFiltered, look }: XpProps) {
  const { t } = useTexts();
  const code = useAppSelector(
    (state) => selectLaunch(state).levels?.find(({ id }) => id === member.level?.id)?.code,
  );
  const xp = member.rank_xp ?? (isFiltered ? null : member.xp) ?? null;
  return (
    <View style={styles.figures}>
      {xp !== null && (
        <Title level={0} fontSize={12} color={look.xp} label={`${numberWithSpaces(xp)} XP`} />
      )}
      {code && (
        <Title
          level={0}
          fontSize={12}
          color={look.level}
          label={`${t('battle_players_level')} ${code}`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  name: { fontFamily: fonts.gilroy.bold, fontSize: 16 },
  shop: { fontSize: 14 },
  figures: { columnGap: 10, flexDirection: 'row', flexWrap: 'wrap', marginTop: 8 },
});
