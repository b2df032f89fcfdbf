import { MemberCard } from '@/components/Members/MemberCard';
import type { RowState } from '@/components/Members/rowColors';
import { ShopCard } from '@/components/Members/ShopCard';
import type { OpponentChoice } from '@/records/opponentChoice';
import { isShop } from '@/records/pos';
import { useBrand } from '@/theme/useBrand';

type OpponentCardProps = Pick<RowState, 'isSelected' | 'isAvailable'> & {
  choice: OpponentChoice;
  onPress: () => void;
};

/** A colleague or shop to challenge, with the battles won and sent. */
export function OpponentCard({ choice, ...state }: OpponentCardProps) {
  const picked = useBrand()((s) => s.battle.color.user_selected_bg_color, null);
  const row = { ...state, customSelectedColor: picked };
  return isShop(choice) ? (
    <ShopCard {...row} shop={choice} showsBattles />
  ) : (
    <MemberCard {...row} member={choice} showsBattles opensProfile />
  );
}
