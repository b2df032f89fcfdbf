import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { memberName } from '@/components/Members/memberName';
import { PortraitCard } from '@/components/Members/PortraitCard';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import type { Opponent } from '@/records/opponent';
import type { Pos } from '@/records/pos';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { numberWithSpaces } from '@/utils/numbers';
import { BattleReview } from './BattleReview';

type BattleOpponentCardProps = {
  /** A member or a shop. */
  item: Opponent | Pos;
  style?: StyleProp<ViewStyle>;
};

/** An opponent, with the results of earlier battles against them. */
export function BattleOpponentCard({ item, style }: BattleOpponentCardProps) {
  const { t } = useTexts();
  const brand = useBrand();
  const levels = useAppSelector((state) => selectLaunch(state).levels);
  const isMember = 'username' in item;
  const level = isMember ? levels?.find(({ id }) => id === item.level.id) : undefined;
  const { battle, ranking } = item.stats;
  const name = isMember ? memberName(item) : item.name;
  const called = isMember ? item.firstname || item.username : item.name;
  return (
    <View style={style}>
      <PortraitCard
        picture={
          <Avatar
            normalSize
            size={122}
            source={
              isMember ? item.avatar : brand((s) => s.general.pos.illustration, pictures.shop)
            }
            backgroundColor={brand((s) => s.general.pos.others, colors.challenge)}
          />
        }
        name={name}
        nameColor={brand(
          (s) => s.battle.color.username || s.profile.color.info_1,
          colors.challenge,
        )}
        place={isMember ? item.store.name : item.city}
        city={isMember ? item.store.city : undefined}
        level={level}
        levelColor={brand((s) => s.battle.color.level || s.profile.color.info_2, colors.defi)}
        onLevelDetails={level && (() => go(ROUTES.APP.PROFILE.LEVEL, { level }))}
        note={
          !isMember && item.members_length > 0
            ? t('profile_members_count', { count: item.members_length })
            : undefined
        }
        figures={[
          { key: 'xp', value: numberWithSpaces(item.xp || 0), label: 'XP' },
          ...(level?.code ? [{ key: 'level', value: level.code, label: t('home_level') }] : []),
          { key: 'rank', value: ranking.inStore || '-', label: t('ranking_label') },
        ]}
        battles={{
          text: t('profile_battles_count', { count: battle.total || 0 }),
          win: battle.win ?? '-',
          lost: battle.lost ?? '-',
        }}
      />
      <BattleReview name={called} isShop={!isMember} versus={battle.versus} />
    </View>
  );
}
