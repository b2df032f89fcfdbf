import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/theme';
import { Member } from './HomeWelcome';

/** Draft of another header for Home: the member beside a swipeable page, still empty. */
export const HomeNewHeader = (member: ComponentProps<typeof Member>) => (
  <View style={styles.row}>
    <Member {...member} />
    <ScrollView
      horizontal
      pagingEnabled
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.pages}
      contentContainerStyle={styles.whole}
    >
      <View style={styles.page} />
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  pages: { flex: 1 },
  whole: { width: '100%' },
  page: { backgroundColor: colors.live, flex: 1, minHeight: 70 },
});
