import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHasCome } from '@/components/Celebration/useHasCome';
import { Ground } from '@/components/layout/ground';
import { SECTION_GAP, WIDEST } from '@/components/layout/measures';
import { Sheet } from '@/components/layout/Sheet';
import { colors } from '@/theme/theme';

/** The white sheet under the head of a profile, down to the screen's foot: drawn after the head. */
export function ProfilePanel({ children }: { children: ReactNode }) {
  const hasHead = useHasCome(0);
  return (
    <Sheet style={styles.panel}>
      <Ground value={colors.white}>
        <View style={styles.content}>{hasHead && children}</View>
      </Ground>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  panel: { marginTop: 16, paddingBottom: 30, paddingTop: 20 },
  content: { alignSelf: 'center', gap: SECTION_GAP, maxWidth: WIDEST, width: '100%' },
});
