/*
 * Renders a section's heading, announced as level 2 to screen readers, in line with content that
 * is inset by GUTTER.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/common/Text';
import { GUTTER } from '@/components/layout/measures';
import { fonts } from '@/theme/theme';

export function SectionTitle({ children }: { children: string }) {
  return (
    <Text role="heading" aria-level={2} style={styles.title}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: {
    flexShrink: 1,
    fontFamily: fonts.gilroy.bold,
    fontSize: 20,
    lineHeight: 25,
    marginBottom: 10,
    marginHorizontal: GUTTER,
  },
});
