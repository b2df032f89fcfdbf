import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Pressable } from '@/components/common/Pressable';
import { QrCode } from '@/components/common/QrCode';
import { isWebPage } from '@/components/Web/page';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import type { PromotionProduct } from '@/records/promo';
import { fanalytics } from '@/services/analytics';
import { colors } from '@/theme/theme';

const { PROMO_PDF, PROMO_QRCode, PROMO_URL } = ROUTES.APP.LEARNING;

type LinkProps = { address: string; label: string; onCode: () => void; onPress: () => void };

/** A QR code for the customer's phone, and a button to open the page here. */
function OfferLink({ address, label, onCode, onPress }: LinkProps) {
  const { t } = useTexts();
  const { width } = useWindowDimensions();
  const size = width < 380 ? 110 : 124;
  return (
    <View style={styles.tile}>
      <Pressable
        label={`${t('learning_promotion_shareQrcode')}: ${label}`}
        onPress={onCode}
        style={styles.code}
      >
        <QrCode value={address} label={label} size={size} />
      </Pressable>
      <Button
        label={label}
        onPress={onPress}
        padding={12}
        textStyle={styles.words}
        style={styles.button}
      />
    </View>
  );
}

/** How to claim the refund: a form and a web page. */
export function OfferLinks({ promo }: { promo: PromotionProduct }) {
  const { t } = useTexts();
  const { id, file_odr, url_odr } = promo;

  function report(type: 'PDF' | 'SITE') {
    fanalytics.logEvent('product_promo_file_event', {
      screen: 'learning_promo',
      type,
      id_product: String(id),
    });
  }

  const links = [
    {
      address: file_odr,
      label: promo.file_odr_label || t('learning_promotion_odr'),
      onCode: () => go(PROMO_QRCode, { promo, isPDF: true }),
      onPress() {
        report('PDF');
        go(PROMO_PDF, { promo });
      },
    },
    {
      address: url_odr,
      label: promo.url_odr_label || t('learning_promotion_odr'),
      onCode: () => go(PROMO_QRCode, { promo, isPDF: false }),
      onPress() {
        report('SITE');
        go(PROMO_URL, { promo });
      },
    },
  ].filter(({ address }) => isWebPage(address));

  if (links.length === 0) return null;
  return (
    <View style={styles.row}>
      {links.map((link) => (
        <OfferLink key={link.address} {...link} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, justifyContent: 'center' },
  tile: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 15,
    gap: 8,
    justifyContent: 'space-between',
    maxWidth: '50%',
    padding: 12,
    flex: 1,
  },
  code: { borderRadius: 8 },
  button: { alignSelf: 'stretch', paddingHorizontal: 6 },
  // Companies write these labels: a word may be wider than the button.
  words: { minWidth: 0 },
});
