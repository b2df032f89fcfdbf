import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/common/HtmlText';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import type { PromotionProduct } from '@/records/promo';
import { colors, fonts } from '@/theme/theme';

type ExtraProps = { label: string; text: string; backgroundColor: string };

function Extra({ label, text, backgroundColor }: ExtraProps) {
  return (
    <View style={[styles.tile, { backgroundColor }]}>
      <Text role="heading" aria-level={2} oneLine style={styles.label}>
        {label}
      </Text>
      <HtmlText format="markdown" style={styles.text}>
        {text}
      </HtmlText>
    </View>
  );
}

/** Extras of an offer: a trade-in bonus and an insurance. */
export function OfferExtras({ bonus, insurance }: Pick<PromotionProduct, 'bonus' | 'insurance'>) {
  const { t } = useTexts();
  if (!bonus && !insurance) return null;
  return (
    <View style={styles.row}>
      {bonus ? (
        <Extra
          label={t('learning_promotion_bonus_back')}
          text={bonus}
          backgroundColor={colors.defi}
        />
      ) : null}
      {insurance ? (
        <Extra
          label={t('learning_promotion_insurance')}
          text={insurance}
          backgroundColor={colors.white}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  tile: { borderRadius: 15, flex: 1, gap: 6, padding: 14 },
  label: { color: colors.black, fontFamily: fonts.gilroy.bold, lineHeight: 20 },
  text: { color: colors.black, fontSize: 14, lineHeight: 19 },
});
