/*
 * Renders one place of the comparison in two forms: a card with an edit button while `product` is
 * set, otherwise a text field with a scan button. It holds no state: the product, the text and the
 * handlers come from the parent. Editing means emptying, as the button calls `onEmpty` and the
 * field returns once the parent passes null.
 */
import { StyleSheet, View } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { Text } from '@/components/common/Text';
import { ProductCard } from '@/components/Learning/ProductCard';
import type { FoundProduct } from '@/components/Learning/useListedProducts';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';
import { FieldWithButton } from '../FieldWithButton';

type ProductSlotProps = {
  /**
   * Counts from 1, because the member sees this number in the slot's name.
   */
  index: 1 | 2;
  product: FoundProduct | null;
  /** Takes the product out again. */
  onEmpty: () => void;
  /**
   * The field is controlled: typed text appears only after the parent has taken it from `onSearch`
   * and passed it back here.
   */
  query: string;
  onSearch: (query: string) => void;
  onScan: () => void;
};

/** One of the two products, or a search field and a scan button to choose it. */
export function ProductSlot({
  index,
  product,
  onEmpty,
  query,
  onSearch,
  onScan,
}: ProductSlotProps) {
  const { t } = useTexts();
  // The name also goes into the labels of the edit button and the field, so that two slots can be
  // told apart by ear, as in "Edit: Product #2".
  const name = t('toolbox_comparator_product', { index });
  return (
    <View style={styles.slot}>
      <View style={styles.row}>
        <Text role="heading" aria-level={2} style={styles.name}>
          {name}
        </Text>
        {product && (
          <FeatherButton
            label={`${t('common_edit')}: ${name}`}
            iconName="edit"
            size={32}
            iconSize={20}
            color={colors.grey}
            onPress={onEmpty}
          />
        )}
      </View>
      {product ? (
        <ProductCard isHorizontal isPlain item={product} />
      ) : (
        <FieldWithButton
          icon="search"
          aria-label={`${name}: ${t('toolbox_comparator_placeholder')}`}
          placeholder={t('toolbox_comparator_placeholder')}
          value={query}
          onChangeText={onSearch}
          button={{ label: t('toolbox_scan'), iconName: 'barcode-scan', onPress: onScan }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { gap: 8 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 10, minHeight: 32 },
  name: { color: colors.grey, flex: 1, fontFamily: fonts.gilroy.bold, fontSize: 20 },
});
