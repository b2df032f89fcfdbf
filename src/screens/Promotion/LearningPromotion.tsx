import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HtmlText } from '@/components/common/HtmlText';
import { legible } from '@/components/common/legible';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { LearningPromotionPrice } from '@/components/Learning/LearningPromotionPrice';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { TilePicture } from '@/components/molecules/TilePicture';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useOffer } from './useOffer';
import { useProductOpening } from './useProductOpening';

const { PROMOTION } = ROUTES.APP.LEARNING;

/** An earlier version of the promotion page: the product, its prices and texts, without links. */
export default function LearningPromotion() {
  const { idproduct } = useParams(PROMOTION);
  const { t } = useTexts();
  const { width } = useWindowDimensions();
  const { product, offer } = useOffer(idproduct);
  const openProduct = useProductOpening(PROMOTION);
  const background = useBrand()((s) => s.learning.backgroundColor.general, colors.challenge);
  const color = legible(colors.white, background, 4.5);
  const card = { width: Math.min(width, MAX_WIDTH) / 2 - 30, color: background };
  const { price, freeText, bonus, odr, insurance } = offer ?? {};
  const texts = [
    { text: freeText },
    { label: t('learning_promotion_bonus_back'), text: bonus },
    { label: t('learning_promotion_odr'), text: odr },
    { label: t('learning_promotion_insurance'), text: insurance },
  ];

  return (
    <AppLayout backgroundColor={background} backgroundImage={flashes.light} onClose={() => back()}>
      <View style={styles.page}>
        <Title level={1} label={t('learning_promotion_title')} fontSize={35} color={color} />
        {product && (
          <>
            <Pressable
              label={t('learning_promotion_seeall')}
              waits
              onPress={() => openProduct(idproduct)}
            >
              <TilePicture source={product.illustration} style={styles.picture} />
            </Pressable>
            <Title label={product.name} fontSize={25} color={color} />
            {product.brand.name ? (
              <Text style={[styles.text, { color }]}>{product.brand.name}</Text>
            ) : null}
          </>
        )}
        <View style={styles.prices}>
          {price?.old && (
            <LearningPromotionPrice
              {...card}
              label={t('learning_promotion_price_old')}
              price={price.old}
            />
          )}
          {price?.new && (
            <LearningPromotionPrice
              {...card}
              label={t('learning_promotion_price_new')}
              price={price.new}
            />
          )}
        </View>
        {texts.map(({ label = '', text }) =>
          text ? (
            <View key={label}>
              {label ? <Title label={label} fontSize={18} color={color} /> : null}
              <HtmlText format="markdown" style={[styles.text, { color }]}>
                {text}
              </HtmlText>
            </View>
          ) : null,
        )}
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: {
    ...column,
    gap: 20,
    paddingHorizontal: GUTTER,
    paddingVertical: 60,
  },
  picture: { height: 280 },
  prices: { flexDirection: 'row', gap: 20 },
  text: { textAlign: 'center' },
});
