import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { legible } from '@/components/common/legible';
import { Pressable } from '@/components/common/Pressable';
import { Bone } from '@/components/common/Pulse';
import { Tag } from '@/components/common/Tag';
import { Text } from '@/components/common/Text';
import { ProductName } from '@/components/Learning/ProductName';
import { LessonMedal } from '@/components/molecules/LessonMedal';
import { useTexts } from '@/localization/useTexts';
import type { MedalCode } from '@/records/medal';
import type { ProductDetail } from '@/records/productPage';
import type { PromotionProduct } from '@/records/promo';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { BADGE, ProductStock } from './ProductStock';

type LearningDetailsHeaderInfoProps = {
  name: string;
  brand: string | undefined;
  /** Source of price and stock; null if the lesson has no product. */
  product: ProductDetail | null;
  /** Price and stock may still load: shows placeholders. */
  isNew?: boolean;
  /** The member's medal for the lesson. */
  medal: MedalCode | undefined;
  promotion: PromotionProduct | undefined;
  onPromotion: () => void;
  /** Called when the list of shops opens; undefined: it can't be opened. */
  onStock: (() => void) | undefined;
};

function PromotionTag({ label, onPress }: { label: string; onPress: () => void }) {
  const brand = useBrand();
  return (
    <Pressable label={label} onPress={onPress} style={styles.tag}>
      <Tag
        label={label}
        color={colors.white}
        backgroundColor={brand((s) => s.general.promotions.backgroundColor, colors.challenge)}
        tagStyle={{
          borderColor: brand((s) => s.general.promotions.border, colors.defi),
          borderWidth: 2,
        }}
      />
    </Pressable>
  );
}

/** Name, medal, promotion, price and stock of the lesson's product. */
export function LearningDetailsHeaderInfo(props: LearningDetailsHeaderInfoProps) {
  const { name, brand, product, isNew = false, medal, promotion } = props;
  const { t } = useTexts();
  const company = useBrand();
  const [isStockOpen, setIsStockOpen] = useState(false);
  const color = legible(
    company((s) => s.learning.product.titlePart1, colors.black),
    colors.white,
  );
  const price = product?.prices[0];
  const rate = price?.vat_rate ? `(${t('taxe_label')} ${price.vat_rate}%)` : '';
  const star = company((s) => s.learning.learning_price_astrisk, false) ? '*' : '';
  const hasStock = company((s) => s.general.stocks.learning_stock_switch, false);
  const hasMedal = medal !== undefined && medal !== 'NONE';

  function onStock() {
    if (!isStockOpen) props.onStock?.();
    setIsStockOpen(!isStockOpen);
  }

  return (
    <View style={styles.info}>
      <View style={styles.head}>
        <ProductName
          name={name}
          brand={brand}
          beside={promotion ? TAG : hasMedal ? MEDAL + 22 : 0}
          style={styles.names}
        />
        <View style={styles.marks}>
          {promotion && (
            <PromotionTag
              label={promotion.product_label || t('learning_header_promotion')}
              onPress={props.onPromotion}
            />
          )}
          {hasMedal && (
            <View style={styles.medal}>
              <LessonMedal medal={medal} size={MEDAL} />
            </View>
          )}
        </View>
      </View>
      {price && <Text style={[styles.price, { color }]}>{`${price.price} ${rate}${star}`}</Text>}
      {isNew && !price && <Bone width={130} height={PRICE} />}
      {isNew && hasStock && <Bone width={110} height={BADGE} />}
      {product?.stock_info && hasStock && (
        <ProductStock
          total={product.stock_sum}
          stocks={product.stocks}
          isOpen={isStockOpen}
          onPress={props.onStock && onStock}
        />
      )}
    </View>
  );
}

const MEDAL = 45;
/** Width of most promotion tags. */
const TAG = 90;
const PRICE = 20;

const styles = StyleSheet.create({
  info: { gap: 10 },
  head: { flexDirection: 'row', gap: 12 },
  names: { flex: 1 },
  tag: { maxWidth: '100%' },
  marks: { alignItems: 'flex-end', maxWidth: '45%' },
  // Cancels the distance that the medal keeps from its corner.
  medal: { height: MEDAL, marginRight: -10, marginTop: -10, width: MEDAL + 20 },
  price: { fontFamily: fonts.gilroy.light, lineHeight: PRICE },
});
