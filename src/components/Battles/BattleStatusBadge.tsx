import { RoundedIcon } from '@/components/common/RoundedIcon';
import { BATTLE_STATUS, type BattleStatus } from '@/constants/enums';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

const badges = {
  [BATTLE_STATUS.WIN]: {
    icon: 'win',
    picture: 'listSuccess',
    color: colors.win,
    label: 'battle_home_categories_won',
  },
  [BATTLE_STATUS.LOST]: {
    icon: 'defeat',
    picture: 'listDefeat',
    color: colors.defeat,
    label: 'battle_home_categories_lost',
  },
  [BATTLE_STATUS.WAITING]: {
    icon: 'waiting',
    picture: 'listStandby',
    color: colors.waiting,
    label: 'battle_home_categories_finish',
  },
} as const;

/** How a battle has ended, or that the other side has still to play. */
export function BattleStatusBadge({ status }: { status: BattleStatus }) {
  const { t } = useTexts();
  const brand = useBrand();
  const badge = status in badges && badges[status as keyof typeof badges];
  if (!badge) return null;
  const label = t(badge.label);
  const own = brand((s) => s.battle.icons[badge.icon], null);
  if (own) return <RoundedIcon size={50} source={own} label={label} withFilter={false} />;
  return (
    <RoundedIcon
      size={40}
      isSmallIcon
      withFilter={false}
      source={pictures.battles[badge.picture]}
      label={label}
      backgroundColor={badge.color}
    />
  );
}
