/*
 * Lays out a titled block: a line with the title and an optional end element, then the children
 * below. The title takes the free width, which pushes the end element to the right edge. The
 * caller's style is applied last and can replace the default gap and margin.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Title } from '@/components/common/Title';
import { colors } from '@/theme/theme';

type SectionProps = {
  title: string;
  /** Element at the end of the title's line. */
  end?: ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export function Section({ title, end, children, style }: SectionProps) {
  return (
    <View style={[styles.section, style]}>
      <View style={styles.header}>
        <Title
          label={title}
          fontSize={16}
          color={colors.profil}
          textAlign="left"
          style={styles.title}
        />
        {end}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10, marginBottom: 20 },
  header: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  title: { flex: 1 },
});
