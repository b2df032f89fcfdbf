import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { isColorLight } from '@/utils/isColorLight';

/** By the colour of the page. */
const GREYS = {
  light: { on: 'rgba(120, 120, 120, 1)', off: 'rgba(200, 200, 200, 1)' },
  dark: { on: 'rgba(240, 240, 240, 1)', off: 'rgba(150, 150, 150, 1)' },
};

/** Which of the carousel's pages is seen. */
export function TopDots({ count, index }: { count: number; index: number }) {
  const ground = useBrand()((s) => s.home.backgroundColor.general, colors.white);
  const greys = GREYS[isColorLight(ground) ? 'light' : 'dark'];
  return (
    <View style={styles.dots}>
      {Array.from({ length: count }, (_, page) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
          key={page}
          style={[
            styles.dot,
            { backgroundColor: page === index ? greys.on : greys.off },
            page === index && styles.current,
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 6,
    height: 10,
    justifyContent: 'center',
    marginTop: 12,
  },
  dot: { borderRadius: 5, height: 8, width: 8 },
  current: { height: 10, width: 10 },
});
