import { StyleSheet, View } from 'react-native';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { useSpoken } from '@/components/common/useSpoken';
import { colors, fonts } from '@/theme/theme';

export type AuthFaultProps = {
  /** What went wrong, where it has no place under the one field. */
  fault?: string | undefined;
};

/** Stands above the button, where it is in sight however much the step asks. */
export function AuthFault({ fault }: AuthFaultProps) {
  useSpoken(fault);
  return (
    <View aria-live="polite" style={!fault && styles.none}>
      {fault && <Text style={styles.fault}>{fault}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  // Leaves no gap either, but is there for screen readers before the text comes.
  none: { position: 'absolute' },
  fault: {
    alignSelf: 'center',
    backgroundColor: shades.judged,
    borderRadius: 10,
    color: colors.live,
    fontFamily: fonts.gilroy.bold,
    fontSize: 14,
    paddingHorizontal: 12,
    paddingVertical: 8,
    textAlign: 'center',
  },
});
