import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Icon } from '@/components/common/Icon';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import type { Pos } from '@/records/pos';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { numberWithSpaces } from '@/utils/numbers';
import { BattleFigures, type ListedBattles } from './BattleFigures';
import { ItemCard } from './ItemCard';
import { type RowState, useRowColors } from './rowColors';

/** What lists know of a shop. */
type ListedShop = Pick<Pos, 'name'> &
  Partial<Pick<Pos, 'members_length' | 'stars' | 'xp' | 'rank_xp'>> & {
    city?: string | null;
    stats?: { battle?: ListedBattles };
  };

type ShopCardProps = RowState & {
  shop: ListedShop;
  /** XP, in a filtered ranking those of the filter alone. */
  figures?: 'xp' | 'rankXp' | 'battles';
  onPress?: () => void;
};

/** The disc that stands for any shop. */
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

/** A shop in a list: a ranking, a choice of opponents. */
export function ShopCard({ shop, figures, onPress, ...state }: ShopCardProps) {
  const { t } = useTexts();
  const look = useRowColors(state);
  const { rank } = state;
  const { members_length: members = 0, stars = 0 } = shop;
  const hasXp = figures === 'xp' || figures === 'rankXp';
  const xp = hasXp ? (shop.rank_xp ?? (figures === 'xp' ? shop.xp : undefined)) : undefined;
  return (
    <ItemCard {...state} look={look} picture={<ShopPicture size={60} />} onPress={onPress}>
      {stars > 0 && (
        <View role="img" aria-label={`★ ${stars}`} style={styles.stars}>
          {Array.from({ length: stars }, (_, at) => `star ${at}`).map((key) => (
            <Icon
              key={key}
              name="star"
              filled
              size={15}
              color={rank === 1 ? look.title : colors.defi}
            />
          ))}
        </View>
      )}
      <Text style={[styles.name, { color: look.title }]}>{shop.name}</Text>
      {shop.city && <Text style={[styles.line, { color: look.subtitle }]}>{shop.city}</Text>}
      <Text style={[styles.line, { color: look.subtitle }]}>
        {t('battle_shop_membre', { count: members })}
      </Text>
      {figures === 'battles' && <BattleFigures battles={shop.stats?.battle} color={look.xp} />}
      {xp !== undefined && xp !== null && (
        <Title
          level={0}
          fontSize={12}
          textAlign="left"
          color={look.xp}
          label={`${numberWithSpaces(xp)} XP`}
          style={styles.xp}
        />
      )}
    </ItemCard>
  );
}

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  name: { fontFamily: fonts.gilroy.bold, fontSize: 16 },
  line: { fontSize: 14 },
  xp: { marginTop: 8 },
});
