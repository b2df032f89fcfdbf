import { StyleSheet, View } from 'react-native';
import { useBackground } from '@/components/common/background';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';

/** A lesson's name, and the brand under it. */
export function TileCaption({ name, brand }: { name: string; brand?: string | null | undefined }) {
  const color = legible(colors.profil, useBackground(), 4.5);
  return (
    <View style={styles.words}>
      {/* Don't shrink long names: neighbouring tiles need the same font size. */}
      <Text numberOfLines={3} fit={false} style={[styles.name, { color }]}>
        {name}
      </Text>
      {brand ? (
        <Text numberOfLines={1} fit={false} style={[styles.brand, { color }]}>
          {brand}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  words: { flexShrink: 1 },
  name: { fontFamily: fonts.gilroy.bold, fontSize: 13, lineHeight: 17 },
  brand: { fontSize: 12, lineHeight: 16, opacity: 0.75 },
});
