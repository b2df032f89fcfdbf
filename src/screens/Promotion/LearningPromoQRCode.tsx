import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { QrCode } from '@/components/common/QrCode';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { OfferName } from './OfferHeader';

/** White margin of the code, which is large enough to scan from across a counter. */
const EDGE = 16;
const LARGEST = 440;

/** A QR code with which a customer's phone opens the offer. */
export default function LearningPromoQRCode() {
  const { promo, isPDF } = useParams(ROUTES.APP.LEARNING.PROMO_QRCode);
  const { t } = useTexts();
  const { width, height } = useWindowDimensions();
  const background = useBrand()((s) => s.learning.backgroundColor.general, colors.challenge);
  const size = Math.min(width, height, LARGEST) - 2 * (GUTTER + EDGE);
  return (
    <AppLayout backgroundColor={background} backgroundImage={flashes.light} onClose={() => back()}>
      <View style={[styles.page, width > height && styles.across]}>
        <OfferName title={promo.title} brand={promo.brand} />
        <View style={styles.frame}>
          <QrCode
            value={isPDF ? promo.file_odr : promo.url_odr}
            label={t('learning_promotion_odr')}
            size={size}
          />
        </View>
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    flexGrow: 1,
    gap: 24,
    justifyContent: 'center',
    padding: GUTTER,
    paddingTop: 60,
  },
  across: { flexDirection: 'row', paddingTop: GUTTER },
  frame: { backgroundColor: colors.white, borderRadius: 20, padding: EDGE },
});
