import { StyleSheet } from 'react-native';
import { IconLink } from '@/components/common/IconLink';
import { AppLayout } from '@/components/layout/AppLayout';
import { WebPage } from '@/components/Web/WebPage';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { colors } from '@/theme/theme';

const { PROMO_QRCode, PROMO_URL } = ROUTES.APP.LEARNING;

/** The web page of an offer. */
export default function LearningPromoURL() {
  const { promo } = useParams(PROMO_URL);
  const { t } = useTexts();
  return (
    <AppLayout isEdgeToEdge backgroundColor={colors.tags} onClose={() => back()}>
      <IconLink
        label={t('learning_promotion_shareQrcode')}
        iconName="qr-code"
        iconSize={20}
        noOneLine
        onPress={() => go(PROMO_QRCode, { promo, isPDF: false })}
        linkStyle={styles.link}
      />
      <WebPage label={promo.title} content={{ address: promo.url_odr }} />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  link: { marginRight: 60, minHeight: 64, paddingHorizontal: 15 },
});
