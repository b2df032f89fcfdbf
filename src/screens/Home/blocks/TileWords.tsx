import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';

/** A lesson's name, and the brand under it. */
export function TileWords({ name, brand }: { name: string; brand: string | null | undefined }) {
  return (
    <View style={styles.words}>
      <Text numberOfLines={2} fit={false} style={styles.name}>
        {name}
      </Text>
      {brand ? (
        <Text numberOfLines={1} fit={false} style={styles.brand}>
          {brand}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  words: { flexShrink: 1 },
  name: { fontFamily: fonts.gilroy.bold, fontSize: 13, lineHeight: 17 },
  brand: { color: colors.grey, fontSize: 12, lineHeight: 16 },
});
