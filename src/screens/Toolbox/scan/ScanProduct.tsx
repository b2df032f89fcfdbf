/*
 * Offers a camera and a text field that feed the same lookUp, and shows the outcome of the search
 * below them. The state of the search lives in useScan; the page itself keeps just the typed text.
 * A product found is either handed to the screen that asked for it, through onChosen, or opened on
 * its own page. Starting again must clear both the text and the search, which is why one function
 * does the two.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Title } from '@/components/common/Title';
import type { FoundProduct } from '@/components/Learning/useListedProducts';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER, TITLE_MARGIN } from '@/components/layout/measures';
import { BarcodeReader } from '@/components/Scan/BarcodeReader';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import { list } from '@/records/values';
import { fanalytics } from '@/services/analytics';
import { FieldWithButton } from '../FieldWithButton';
import { ScanStatus } from './ScanStatus';
import { useScan } from './useScan';

/**
 * The code is passed in apart from the product, because the event reports what was looked up, and
 * is sent as null when absent.
 */
function openPage(product: FoundProduct, ean: string | undefined) {
  const { idproduct } = product;
  // Takes the first lesson. A product without lessons leaves this undefined, and the page opens
  // with the product alone.
  const idlesson = list(product.lessons)[0]?.idlesson;
  go(ROUTES.APP.LEARNING.DETAILS, { idproduct, idlesson, product });
  fanalytics.logEvent('learning_scan_product_event', {
    screen: 'scan_view',
    id_product: String(idproduct),
    ean: ean ?? null,
    find: 'yes',
  });
}

/** Finds a product by its barcode, scanned or typed. */
export default function ScanProduct() {
  const { t } = useTexts();
  const { onChosen } = useParams(ROUTES.APP.COMMON.SCANPRODUCT);
  // Opened by a link from outside the app, the page reads any kind of code.
  const anyKind = useRoute().name === ROUTES.APP.TOOLBOX.SCAN;
  // Holds typed codes only; a code read by the camera goes straight to lookUp and never shows in
  // the field.
  const [typed, setTyped] = useState('');
  const { scan, ignoresCamera, lookUp, reset } = useScan();
  usePreloadScreens(() => import('@/screens/Lesson/LearningDetails'));

  // Serves both the search button and the keyboard's submit key.
  function lookUpTyped() {
    // The keyboard would cover the result.
    Keyboard.dismiss();
    // The text goes out as typed, spaces included.
    lookUp(typed);
  }

  // Also behind the page's button, which stays hidden with no search to clear and while one is
  // still running.
  function scanAgain() {
    setTyped('');
    reset();
  }

  function open(product: FoundProduct) {
    // In this mode the page is a picker: the caller gets the product before the page closes, and
    // no product page opens and no find is logged.
    if (onChosen) {
      onChosen(product);
      back();
      return;
    }
    openPage(product, scan?.ean);
    // Leaves the page ready for the next code when the member comes back. The product page has its
    // code already, since `scan` is the value of this render and a reset does not change it.
    scanAgain();
  }

  return (
    <AppLayout
      onClose={() => back()}
      semiButtonConfig={{
        label: t(anyKind ? 'scan_button' : 'scan_button_again'),
        action: scanAgain,
        isHidden: !scan || scan.status === 'asking',
      }}
    >
      <View style={styles.page}>
        <Title level={1} fontSize={28} label={t('scan_title')} style={styles.title} />
        <BarcodeReader
          anyKind={anyKind}
          isPaused={ignoresCamera}
          onRead={lookUp}
          style={styles.camera}
        />
        <FieldWithButton
          placeholder={t('scan_ean_placeholder')}
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={lookUpTyped}
          inputMode="numeric"
          button={{ label: t('common_search'), iconName: 'search', onPress: lookUpTyped }}
        />
        <ScanStatus
          scan={scan}
          unknown={onChosen ? 'comparator_scan_not_found' : 'scan_not_found'}
          onProduct={open}
        />
      </View>
    </AppLayout>
  );
}

/**
 * The page grows to the full height, and the camera takes the space left over, from 200 up to 480.
 */
const styles = StyleSheet.create({
  page: {
    ...column,
    flexGrow: 1,
    gap: 14,
    paddingHorizontal: GUTTER,
    paddingBottom: 14,
    paddingTop: 18,
  },
  title: { paddingHorizontal: TITLE_MARGIN - GUTTER },
  // A square, but lower on small phones, so that the result stays visible.
  camera: { borderRadius: 20, flexBasis: 200, flexGrow: 1, maxHeight: 480 },
});
