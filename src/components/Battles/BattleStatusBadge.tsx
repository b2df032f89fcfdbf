import { RoundedIcon } from '@/components/common/RoundedIcon';
import { BATTLE_STATUS, type BattleStatus } from '@/constants/enums';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

const badges = {
  [BATTLE_STATUS.WIN]: { icon: 'win', picture: 'listSuccess', color: colors.win },
  [BATTLE_STATUS.LOST]: { icon: 'defeat', picture: 'listDefeat', color: colors.defeat },
  [BATTLE_STATUS.WAITING]: { icon: 'waiting', picture: 'listStandby', color: colors.waiting },
} as const;

/** How a battle has ended, or that the other side has still to play. */
export function BattleStatusBadge({ status }: { status: BattleStatus }) {
  const brand = useBrand();
  const badge = status in badges && badges[status as keyof typeof badges];
  if (!badge) return null;
  const own = brand((s) => s.battle.icons[badge.icon], null);
  if (own) return <RoundedIcon size={50} source={own} withFilter={false} />;
  return (
    <RoundedIcon
      size={40}
      isSmallIcon
      withFilter={false}
      source={pictures.battles[badge.picture]}
      backgroundColor={badge.color}
    />
  );
}
