/*
 * Shows a label and a price on a white card as wide as the caller asks. The two pictures are
 * placed absolutely, so they take no room from the text.
 */
import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { Text } from '@/components/common/Text';
import { pictures } from '@/theme/pictures';
import { colors, fonts, theme } from '@/theme/theme';

type LearningPromotionPriceProps = {
  width: number;
  label: string;
  /** The price as sent by the server, with or without "€". */
  price: string | number;
  color: string;
};

/** What a product costs, before or during a promotion. */
export function LearningPromotionPrice(props: LearningPromotionPriceProps) {
  const { width, label, price, color } = props;
  // The sign is looked for anywhere in the text: 12 becomes "12 €", while "12 €" and "€12" stay as
  // they are. `String` comes first because a number has no `includes`.
  const euros = String(price).includes('€') ? String(price) : `${price} €`;
  return (
    <View style={[styles.card, { width }]}>
      <Image source={pictures.learning.money_one} contentFit="contain" style={styles.coin} />
      <Image source={pictures.learning.money} contentFit="contain" style={styles.coins} />
      <Text style={styles.label}>{label}</Text>
      <Text oneLine style={[styles.price, { color }]}>
        {euros}
      </Text>
    </View>
  );
}

/**
 * The negative `top` of `coins` lets that picture stick out 10 above the card.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 15,
    boxShadow: theme.shadow,
    gap: 6,
    paddingHorizontal: 20,
    paddingVertical: 40,
  },
  coin: { bottom: 14, height: 15, left: 14, position: 'absolute', width: 15 },
  coins: { height: 50, position: 'absolute', right: 6, top: -10, width: 50 },
  label: { color: colors.grey, fontFamily: fonts.gilroy.bold, textAlign: 'center' },
  price: { fontFamily: fonts.montserrat, fontSize: 30, lineHeight: 36 },
});
