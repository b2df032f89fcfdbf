/*
 * Shows the state of a search in one area: a hint before any search, grey shapes during it, then a
 * product card or an error with the code. The wording of the result is worked out once and used
 * twice, for the error on screen and for the live region that announces it. Pressing the card
 * passes the product back to the page.
 */
import { StyleSheet, View } from 'react-native';
import { LiveRegion } from '@/components/common/LiveRegion';
import { Bone, Pulse } from '@/components/common/Pulse';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { ProductCard } from '@/components/Learning/ProductCard';
import type { FoundProduct } from '@/components/Learning/useListedProducts';
import { faultText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';
import type { Scan } from './useScan';

type ScanStatusProps = {
  scan: Scan | null;
  /** Text for an unknown code. */
  unknown: TextKey;
  onProduct: (product: FoundProduct) => void;
};

/**
 * Imitates a product card, with a picture of 100 by 100 and two lines. That height stays within
 * the area's minimum of 104.
 */
function LookingUp() {
  return (
    <Pulse style={styles.coming}>
      <Bone width={100} height={100} />
      <View style={styles.words}>
        <Bone width="80%" height={18} />
        <Bone width="50%" height={14} />
      </View>
    </Pulse>
  );
}

/** The area under the camera: a hint, then the product found or an error. */
export function ScanStatus({ scan, unknown, onProduct }: ScanStatusProps) {
  const { t } = useTexts();
  // Set only for a search that failed, as opposed to one that ended without a product.
  const fault = scan?.status === 'failed' ? scan.fault : null;
  // Neither the hint nor a running search is announced; the live region gets undefined for both.
  const isNews = scan && scan.status !== 'asking';
  // A product is announced by its name and a failure by the text for its cause. What remains falls
  // to the unknown text, which also stands here before and during a search but is not used then.
  const words =
    scan?.status === 'found' ? scan.product.name : t(fault ? faultText(fault) : unknown);

  // The order matters: each test rules out one state, so the last return is reached by failed and
  // unknown codes alone. It repeats the code, which lets the member spot a wrong digit.
  function content() {
    if (!scan) return <Text style={styles.hint}>{t('scan_description')}</Text>;
    if (scan.status === 'asking') return <LookingUp />;
    if (scan.status === 'found') {
      // Taken out as a constant, so the press handler keeps a value known to be a product.
      const { product } = scan;
      return <ProductCard isHorizontal isPlain item={product} onPress={() => onProduct(product)} />;
    }
    return (
      <View>
        <Text style={styles.fault}>{words}</Text>
        <Text style={styles.code}>{scan.ean}</Text>
      </View>
    );
  }

  return (
    <LiveRegion text={isNews ? words : undefined} style={styles.news}>
      {content()}
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  // As high as a product, so that nothing moves when one is found.
  news: { justifyContent: 'center', minHeight: 104 },
  hint: { color: colors.profil, textAlign: 'center' },
  coming: { alignItems: 'center', flexDirection: 'row', gap: 14 },
  words: { flex: 1, gap: 10 },
  fault: {
    color: shades.refused,
    fontFamily: fonts.gilroy.bold,
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
  },
  code: { color: colors.grey, fontSize: 14, marginTop: 4, textAlign: 'center' },
});
