import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Card } from '@/components/common/Card';
import { Image } from '@/components/common/Image';
import { RoundedIcon } from '@/components/common/RoundedIcon';
import { Text } from '@/components/common/Text';
import { useIsSmall } from '@/components/layout/useIsSmall';
import { ShopPicture } from '@/components/Members/ShopCard';
import { BATTLE_MODES, type BattleMode } from '@/constants/enums';
import { profileSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type BattleCardFunnelProps = { mode: BattleMode; title: string; onPress: () => void };

/** The card of a battle mode, with a picture of each side. */
export function BattleCardFunnel({ mode, title, onPress }: BattleCardFunnelProps) {
  const avatar = useAppSelector((state) => profileSelector(state)?.avatar);
  // On small phones, leave room for the unplayed battles below.
  const isSmall = useIsSmall();
  const size = isSmall ? 46 : 70;
  const isShop = mode === BATTLE_MODES.SHOP;
  return (
    <Card
      namedByContent
      backgroundColor={colors.white}
      onPress={onPress}
      style={[styles.card, isSmall && styles.small]}
    >
      <View style={styles.row}>
        {isShop ? <ShopPicture size={size} /> : <Avatar normalSize size={size} source={avatar} />}
        <Image
          source={pictures.battles.versus}
          contentFit="contain"
          style={{ height: size, width: size * 0.75 }}
        />
        {isShop ? (
          <ShopPicture size={size} />
        ) : (
          <Opponents count={mode === BATTLE_MODES.MULTIPLE ? 4 : 1} size={size} />
        )}
      </View>
      <Text style={styles.title}>{title}</Text>
    </Card>
  );
}

/** Icons of unknown opponents. Four take as much room as one. */
function Opponents({ count, size }: { count: 1 | 4; size: number }) {
  const backgroundColor = useBrand()((s) => s.general.pos.others, colors.challenge);
  return (
    <View style={[styles.opponents, { width: size }]}>
      {Array.from({ length: count }, (_, at) => `opponent ${at}`).map((key) => (
        <RoundedIcon
          key={key}
          isSmallIcon
          withFilter={false}
          size={count === 1 ? size : size / 2}
          source={pictures.battles.against2}
          backgroundColor={backgroundColor}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 10, justifyContent: 'center', minHeight: 140, padding: 12 },
  small: { gap: 6, minHeight: 0, padding: 10 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  opponents: { flexDirection: 'row', flexWrap: 'wrap' },
  title: {
    color: colors.black,
    fontFamily: fonts.gilroy.bold,
    fontSize: 18,
    lineHeight: 23,
    textAlign: 'center',
  },
});
