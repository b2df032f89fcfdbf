import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { column, SECTION_GAP } from '@/components/layout/measures';
import { PageSheet } from '@/components/layout/PageSheet';
import { useHasElapsed } from '@/utils/useHasElapsed';

/** The white sheet under a profile's header. Its content is drawn after the header. */
export function ProfilePanel({ children }: { children: ReactNode }) {
  const hasHead = useHasElapsed(0);
  return (
    <PageSheet style={styles.panel}>
      <View style={styles.content}>{hasHead && children}</View>
    </PageSheet>
  );
}

const styles = StyleSheet.create({
  panel: { marginTop: 16, paddingBottom: 30, paddingTop: 20 },
  content: { ...column, gap: SECTION_GAP },
});
