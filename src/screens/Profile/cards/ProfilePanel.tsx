import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Ground } from '@/components/layout/ground';
import { SECTION_GAP, WIDEST } from '@/components/layout/measures';
import { colors } from '@/theme/theme';

/** The white sheet under the head of a profile, down to the screen's foot. */
export function ProfilePanel({ children }: { children: ReactNode }) {
  return (
    <View style={styles.panel}>
      <Ground value={colors.white}>
        <View style={styles.content}>{children}</View>
      </Ground>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    backgroundColor: colors.white,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    flexGrow: 1,
    marginTop: 20,
    paddingBottom: 30,
    paddingTop: 30,
  },
  content: { alignSelf: 'center', gap: SECTION_GAP, maxWidth: WIDEST, width: '100%' },
});
