import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsInFront } from '@/components/common/useIsInFront';
import { usePageFocus } from '@/platform/usePageFocus';

type WithReaderProps = {
  /** The `PDFReader`, while a document is open. */
  reader: ReactNode;
  children: ReactNode;
};

/** Shows a document instead of the page, which keeps its scroll position and input. */
export function WithReader({ reader, children }: WithReaderProps) {
  const frame = usePageFocus(useIsInFront() && !reader);
  return (
    <>
      {reader}
      <View ref={frame} style={[styles.page, Boolean(reader) && styles.hidden]}>
        {children}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, hidden: { display: 'none' } });
