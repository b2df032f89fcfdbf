import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Text } from '@/components/common/Text';
import { useButtonColors } from '@/components/common/useButtonColors';
import { ItemCard } from '@/components/Members/ItemCard';
import { memberName } from '@/components/Members/memberName';
import { useRowColors } from '@/components/Members/rowColors';
import { ShopPicture } from '@/components/Members/ShopCard';
import { useIsOpening, useOpenMember } from '@/components/Members/useOpenMember';
import { useDates } from '@/localization/useDates';
import { useTexts } from '@/localization/useTexts';
import type { Battle } from '@/records/battle';
import type { User } from '@/records/member';
import { currentMemberSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { fonts } from '@/theme/theme';
import { BattleStatusBadge } from './BattleStatusBadge';

/** The member on the card: the only opponent, or the creator of a battle of several. */
function useShownMember({ opponents, creator }: Battle): User | undefined {
  const current = useAppSelector(currentMemberSelector);
  if (opponents.length <= 1) return opponents[0];
  return current?.id === creator ? current : opponents.find(({ id }) => id === creator);
}

/** A battle in a list: against a colleague, several or a shop. */
export function BattleCard({ battle, onPress }: { battle: Battle; onPress?: () => void }) {
  const { t } = useTexts();
  const dateText = useDates();
  const look = useRowColors({});
  const member = useShownMember(battle);
  const { type, pos_opponent: shop, opponents } = battle;
  const isShop = type === 'pos';
  const isGroup = !isShop && opponents.length > 1;
  const name = isShop ? (shop?.pos ?? battle.name) : member && memberName(member);
  const place = isShop ? shop?.city : !isGroup && member?.store.name;
  const date = dateText(battle.createdAt, 'date');
  return (
    <ItemCard
      look={look}
      picture={
        isShop ? (
          <ShopPicture size={60} />
        ) : (
          <Opponent member={member} players={isGroup ? opponents.length : 0} />
        )
      }
      hasPictureButton={!isShop && onPress !== undefined}
      corner={<BattleStatusBadge status={battle.status} />}
      onPress={onPress}
    >
      {date && <Text style={styles.line}>{date}</Text>}
      {name && <Text style={styles.name}>{name}</Text>}
      {isGroup && (
        <Text style={styles.line}>{t('battle_players', { count: opponents.length }).trim()}</Text>
      )}
      {place && <Text style={styles.line}>{place}</Text>}
      {isShop && (
        <Text style={styles.line}>
          {t('battle_shop_membre', { count: shop?.total_members ?? opponents.length })}
        </Text>
      )}
    </ItemCard>
  );
}

/** `players`: the number of opponents if there are several, otherwise 0. */
export function Opponent({ member, players }: { member: User | undefined; players: number }) {
  const { t } = useTexts();
  const openMember = useOpenMember();
  const isOpening = useIsOpening(member?.id);
  const { backgroundColor, color } = useButtonColors('primary');
  return (
    <View>
      <Avatar
        normalSize
        size={60}
        source={member?.avatar}
        loading={isOpening}
        label={`${member ? memberName(member) : ''}: ${t('onboarding_bubbles_profile_title')}`}
        onPress={member && (() => void openMember(member))}
      />
      {players > 0 && (
        <View style={[styles.bubble, { backgroundColor }]}>
          <Text style={[styles.count, { color }]}>{`+${players}`}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  name: { fontFamily: fonts.gilroy.bold, fontSize: 16 },
  line: { fontSize: 14 },
  bubble: {
    alignItems: 'center',
    borderRadius: 15,
    bottom: -10,
    height: 30,
    justifyContent: 'center',
    pointerEvents: 'none',
    position: 'absolute',
    right: -8,
    width: 30,
  },
  count: { fontFamily: fonts.gilroy.bold, fontSize: 12 },
});
