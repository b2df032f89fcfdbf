/*
 * Fits a shop's details into the general portrait card: name, city, number of members, the
 * member's rank and the battle figures.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { PortraitCard } from '@/components/Members/PortraitCard';
import { ShopPicture } from '@/components/Members/ShopCard';
import { useTexts } from '@/localization/useTexts';
import type { PosDetail } from '@/records/pos';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type ProfilePosCardProps = {
  pos: PosDetail;
  /** The member's rank in the shop. */
  rank: number | undefined;
  style?: StyleProp<ViewStyle>;
};

/** The member's shop at the top of a profile. */
export function ProfilePosCard({ pos, rank, style }: ProfilePosCardProps) {
  const { t } = useTexts();
  const color = useBrand()((s) => s.profile.color.info_1, colors.challenge);
  // Missing counts are shown as 0 further down. The rank and the number of members are treated
  // differently: 0 or undefined leaves them out, since "0e" would be no rank, while a rank of 3
  // reads "3e".
  const { total, win, lost } = pos.stats.total.battle;
  return (
    <PortraitCard
      picture={<ShopPicture size={120} />}
      name={pos.name}
      nameColor={color}
      place={pos.city}
      levelColor={color}
      note={
        pos.members_length ? t('profile_members_count', { count: pos.members_length }) : undefined
      }
      figures={rank ? [{ key: 'rank', value: `${rank}e`, isProud: true }] : []}
      battles={{
        text: t('profile_battles_count', { count: total || 0 }),
        win: win || 0,
        lost: lost || 0,
        hidesNone: true,
      }}
      style={style}
    />
  );
}
