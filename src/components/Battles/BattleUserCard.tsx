import { StyleSheet } from 'react-native';
import { Text } from '@/components/common/Text';
import { ItemCard } from '@/components/Members/ItemCard';
import { type RowState, useRowColors } from '@/components/Members/rowColors';
import { ShopPicture } from '@/components/Members/ShopCard';
import { useDates } from '@/localization/useDates';
import { useTexts } from '@/localization/useTexts';
import type { Battle } from '@/records/battle';
import type { Level } from '@/records/level';
import type { User } from '@/records/member';
import { fonts } from '@/theme/theme';
import { Opponent } from './BattleCard';
import { BattleStatusBadge } from './BattleStatusBadge';

type BattleUserCardProps = RowState & {
  battle: Battle;
  member?: User;
  level?: Level;
  /** Number of opponents if there are several. */
  opponents?: number;
  shopOpponent?: { name: string; city?: string | null };
  withStatus?: boolean;
  onPress?: () => void;
};

/** A battle in a list, with the member's shop and level. */
export function BattleUserCard({ battle, member, level, ...props }: BattleUserCardProps) {
  const { opponents = 0, shopOpponent, withStatus = false, onPress, ...state } = props;
  const { t } = useTexts();
  const dateText = useDates();
  const look = useRowColors(state);
  const [title, line] = [{ color: look.title }, { color: look.subtitle }];
  const { store } = member ?? {};
  return (
    <ItemCard
      {...state}
      look={look}
      picture={
        shopOpponent ? <ShopPicture size={60} /> : <Opponent member={member} players={opponents} />
      }
      hasPictureButton={!shopOpponent && onPress !== undefined}
      corner={withStatus && <BattleStatusBadge status={battle.status} />}
      onPress={onPress}
    >
      <Text style={[styles.line, line]}>{dateText(battle.createdAt, 'date')}</Text>
      {member && <Text style={[styles.name, title]}>{member.username}</Text>}
      {opponents > 0 && (
        <Text style={[styles.line, line]}>{t('battle_players', { count: opponents }).trim()}</Text>
      )}
      {shopOpponent && <Text style={[styles.name, title]}>{shopOpponent.name}</Text>}
      {shopOpponent?.city && <Text style={[styles.line, line]}>{shopOpponent.city}</Text>}
      {!opponents && store?.name && <Text style={[styles.line, line]}>{store.name}</Text>}
      {!opponents && level && (
        <Text style={[styles.level, line]}>{`${t('battle_players_level')} ${level.code}`}</Text>
      )}
    </ItemCard>
  );
}

const styles = StyleSheet.create({
  name: { fontFamily: fonts.gilroy.bold, fontSize: 18 },
  line: { fontSize: 14 },
  level: { fontSize: 12, textTransform: 'uppercase' },
});
