import { StyleSheet } from 'react-native';
import { Outcome } from '@/components/common/Outcome';
import { GUTTER } from '@/components/layout/measures';

/** Why something has not been sent, under the title. A line of it moves nothing. */
export function Fault({ text }: { text: string | undefined }) {
  return <Outcome text={text} isGood={false} keepsRoom style={styles.fault} />;
}

const styles = StyleSheet.create({ fault: { paddingHorizontal: GUTTER } });
