import { StyleSheet } from 'react-native';
import { ButtonTag } from '@/components/common/ButtonTag';
import { List } from '@/components/common/List';
import { GUTTER } from '@/components/layout/measures';
import { colors } from '@/theme/theme';

interface BrandChipsProps {
  brands: readonly { id: number; name: string }[];
  chosen: readonly number[];
  onToggle: (idbrand: number) => void;
}

const ON = { backgroundColor: colors.white, color: colors.black, withShadow: true };
const OFF = { backgroundColor: colors.tags, color: colors.grey };

/** Filters a list by brand. */
export function BrandChips({ brands, chosen, onToggle }: BrandChipsProps) {
  return (
    <List
      horizontal
      data={brands}
      extraData={chosen}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <ButtonTag
          label={item.name}
          activeColor={ON}
          inactiveColor={OFF}
          useExternalStatus
          externalStatus={chosen.includes(item.id)}
          onPress={() => onToggle(item.id)}
        />
      )}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
      style={styles.strip}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  chips: { gap: 10, paddingHorizontal: GUTTER, paddingVertical: 12 },
});
