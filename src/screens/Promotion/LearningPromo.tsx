import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { HtmlText } from '@/components/common/HtmlText';
import { Icon } from '@/components/common/Icon';
import { legible } from '@/components/common/legible';
import { Pressable, TOUCH_TARGET } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useParams } from '@/navigation/useParams';
import { fanalytics } from '@/services/analytics';
import { flashes } from '@/theme/firstPictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { AssociateCard } from './AssociateCard';
import { OfferCard } from './OfferCard';
import { OfferExtras } from './OfferExtras';
import { OfferHeader } from './OfferHeader';
import { OfferLinks } from './OfferLinks';
import { useOffer } from './useOffer';
import { useProductOpening } from './useProductOpening';

const { PROMO } = ROUTES.APP.LEARNING;

/** The offer on a product: prices, refund and extras, and until when. */
export default function LearningPromo() {
  const { idproduct, idPromo } = useParams(PROMO);
  const { t } = useTexts();
  const { product, offers, offer } = useOffer(idproduct, idPromo);
  const openProduct = useProductOpening(PROMO);
  const background = useBrand()((s) => s.promo.bao_promo_product_bg_color, colors.challenge);
  const color = legible(colors.white, background, 4.5);
  const ofProduct = { screen: PROMO, id_product: String(idproduct) };

  useOnFocus(() => {
    for (const _ of offers) fanalytics.logEvent('promo_product_view', ofProduct);
  });

  function report(type: 'seeallpromotions' | 'seeproduct') {
    fanalytics.logEvent('product_promo_filesection_event', { ...ofProduct, type });
  }

  function close() {
    report('seeallpromotions');
    back();
  }

  function seeProduct() {
    report('seeproduct');
    return openProduct(idproduct);
  }

  return (
    <AppLayout backgroundColor={background} backgroundImage={flashes.light} onClose={close}>
      <View style={styles.page}>
        <Pressable
          role="link"
          label={t('learning_promotion_seeall')}
          waits
          onPress={seeProduct}
          style={styles.link}
        >
          <Icon name="chevron-left" size={24} color={color} />
          <Text style={[styles.label, { color }]}>{t('learning_promotion_seeall')}</Text>
        </Pressable>
        {offer ? (
          <>
            <OfferHeader offer={offer} />
            <OfferCard
              picture={product?.illustration ?? offer.illustration}
              offer={offer}
              onPress={seeProduct}
            />
            <OfferExtras bonus={offer.bonus} insurance={offer.insurance} />
            <OfferLinks promo={offer} />
            {offer.freeText ? (
              <HtmlText format="markdown" style={[styles.text, { color }]}>
                {offer.freeText}
              </HtmlText>
            ) : null}
            {offer.associate_products.map((associate) => (
              <AssociateCard
                key={associate.id}
                associate={associate}
                onPress={() => openProduct(associate.id)}
              />
            ))}
          </>
        ) : (
          <EmptyState
            picture={product?.illustration}
            title={product?.name}
            text={t('toolbox_promo_empty')}
          />
        )}
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: {
    ...column,
    gap: 16,
    paddingBottom: 24,
    paddingHorizontal: GUTTER,
    paddingTop: 10,
  },
  link: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexDirection: 'row',
    gap: 4,
    marginLeft: -6,
    // Leaves room for the close button.
    marginRight: 50,
    minHeight: TOUCH_TARGET,
  },
  label: { flexShrink: 1, fontFamily: fonts.gilroy.bold },
  text: { lineHeight: 23, textAlign: 'center' },
});
