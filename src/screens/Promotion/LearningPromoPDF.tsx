import { StyleSheet, View } from 'react-native';
import { IconLink } from '@/components/common/IconLink';
import { useShare } from '@/components/common/useShare';
import { PDFReader } from '@/components/Pdf/PDFReader';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { fanalytics } from '@/services/analytics';

const { PROMO_PDF, PROMO_QRCode } = ROUTES.APP.LEARNING;

/** The refund form of an offer, to read and to share. */
export default function LearningPromoPDF() {
  const { promo } = useParams(PROMO_PDF);
  const { t } = useTexts();
  const { share, isCopied } = useShare();
  const { id, title, file_odr } = promo;

  function report(type: 'QRCODE' | 'PDF') {
    fanalytics.logEvent('promo_product_downloadfile_event', {
      screen: PROMO_PDF,
      type,
      id_product: String(id),
    });
  }

  return (
    <PDFReader label={title} source={file_odr} onClose={() => back()}>
      <View style={styles.links}>
        <IconLink
          label={t('learning_promotion_shareQrcode')}
          iconName="qr-code"
          iconSize={20}
          onPress={() => {
            report('QRCODE');
            go(PROMO_QRCode, { promo, isPDF: true });
          }}
          linkStyle={styles.link}
        />
        <IconLink
          label={t(isCopied ? 'common_copied' : 'learning_promotion_share_pdf')}
          iconName="external-link"
          iconSize={20}
          onPress={() => {
            report('PDF');
            return share({ title, message: file_odr });
          }}
          linkStyle={styles.link}
        />
      </View>
    </PDFReader>
  );
}

const styles = StyleSheet.create({
  links: { alignItems: 'flex-end', flex: 1 },
  link: { maxWidth: '100%', minHeight: 44 },
});
