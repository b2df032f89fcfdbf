import { StyleSheet } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import type { Pos } from '@/records/pos';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { BattleFigures, type ListedBattles } from './BattleFigures';
import { ItemCard } from './ItemCard';
import { MonthsWon } from './MonthsWon';
import { type RowState, useRowColors } from './rowColors';

/** The fields of a shop that lists need. */
type ListedShop = Pick<Pos, 'name'> &
  Partial<Pick<Pos, 'members_length' | 'stars'>> & {
    city?: string | null;
    stats?: { battle?: ListedBattles };
  };

type ShopCardProps = RowState & {
  shop: ListedShop;
  showsBattles?: boolean;
  onPress?: () => void;
};

/** The picture used for every shop. */
export function ShopPicture({ size }: { size: number }) {
  const brand = useBrand();
  return (
    <Avatar
      normalSize
      size={size}
      source={brand((s) => s.general.pos.illustration, pictures.shop)}
      backgroundColor={brand((s) => s.general.pos.others, colors.challenge)}
    />
  );
}

/** A shop in a list, such as opponents. */
export function ShopCard({ shop, showsBattles, onPress, ...state }: ShopCardProps) {
  const { t } = useTexts();
  const look = useRowColors(state);
  const { members_length: members = 0, stars = 0 } = shop;
  return (
    <ItemCard {...state} look={look} picture={<ShopPicture size={60} />} onPress={onPress}>
      <MonthsWon count={stars} size={15} color={colors.defi} />
      <Text style={[styles.name, { color: look.title }]}>{shop.name}</Text>
      {shop.city && <Text style={[styles.line, { color: look.subtitle }]}>{shop.city}</Text>}
      <Text style={[styles.line, { color: look.subtitle }]}>
        {t('battle_shop_membre', { count: members })}
      </Text>
      {showsBattles && <BattleFigures battles={shop.stats?.battle} color={look.xp} />}
    </ItemCard>
  );
}

const styles = StyleSheet.create({
  name: { fontFamily: fonts.gilroy.bold, fontSize: 16 },
  line: { fontSize: 14 },
});
