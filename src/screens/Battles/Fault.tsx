import { StyleSheet } from 'react-native';
import { Outcome } from '@/components/common/Outcome';
import { GUTTER } from '@/components/layout/measures';

/** An error below the title. Its line is reserved, so that nothing moves. */
export function Fault({ text }: { text: string | undefined }) {
  return <Outcome text={text} isGood={false} keepsRoom style={styles.fault} />;
}

const styles = StyleSheet.create({ fault: { paddingHorizontal: GUTTER } });
