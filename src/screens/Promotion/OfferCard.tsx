import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { HtmlText } from '@/components/common/HtmlText';
import { Text } from '@/components/common/Text';
import { CardTags } from '@/components/Learning/CardTags';
import { TilePicture } from '@/components/molecules/TilePicture';
import { useTexts } from '@/localization/useTexts';
import type { PromotionProduct } from '@/records/promo';
import { colors, fonts } from '@/theme/theme';

type OfferCardProps = {
  picture: string | undefined;
  offer: PromotionProduct;
  /** Opens the product. */
  onPress: () => unknown;
};

function Prices({ price }: Pick<PromotionProduct, 'price'>) {
  const { t } = useTexts();
  return (
    <View>
      <Text style={styles.label}>{t('learning_promotion_price_new')}</Text>
      <Text oneLine style={styles.now}>
        {price.new}
      </Text>
      {price.old && (
        <Text style={styles.label}>
          {`${t('learning_promotion_price_old')} `}
          <Text style={styles.before}>{price.old}</Text>
        </Text>
      )}
    </View>
  );
}

/** The product with its price and refund. */
export function OfferCard({ picture, offer, onPress }: OfferCardProps) {
  const { odr, price, product_label } = offer;
  const hasWords = Boolean(price.new || odr);
  const named = hasWords ? ({ namedByContent: true } as const) : { label: offer.title };
  return (
    <Card
      {...named}
      waits
      onPress={onPress}
      backgroundColor={colors.white}
      style={[styles.card, !hasWords && styles.centred]}
    >
      <TilePicture source={picture} style={styles.picture} />
      {hasWords && (
        <View style={styles.words}>
          {price.new && <Prices price={price} />}
          {odr ? (
            <HtmlText format="markdown" style={styles.text}>
              {odr}
            </HtmlText>
          ) : null}
        </View>
      )}
      <CardTags promo={product_label || undefined} />
    </Card>
  );
}

const styles = StyleSheet.create({
  // Leaves room for the tag, which overlaps the top edge.
  card: { alignItems: 'center', flexDirection: 'row', gap: 14, marginTop: 8, padding: 14 },
  centred: { justifyContent: 'center' },
  picture: { aspectRatio: 1, width: '33%' },
  words: { flex: 1, gap: 8 },
  label: { color: colors.grey, fontSize: 13, lineHeight: 18 },
  now: { color: colors.black, fontFamily: fonts.montserrat, fontSize: 28, lineHeight: 34 },
  before: { textDecorationLine: 'line-through' },
  text: { fontSize: 15, lineHeight: 21 },
});
