/*
 * Lays out a row of three: the back button, the title, and an empty box as wide as the button's.
 * Without that empty box the title's area would reach the right edge and no longer be centred.
 */
import { StyleSheet, View } from 'react-native';
import { GoBackButton } from '@/components/common/GoBackButton';
import { TOUCH } from '@/components/common/Pressable';
import { Title } from '@/components/common/Title';
import { colors } from '@/theme/theme';

/** The way back, and the screen's title in the middle. */
export function ListHead({ title, onBack }: { title: string; onBack: () => void }) {
  return (
    <View style={styles.head}>
      <View style={styles.side}>
        <GoBackButton nonAbsolute color={colors.black} onClick={onBack} />
      </View>
      <View style={styles.title}>
        <Title label={title} level={1} />
      </View>
      <View style={styles.side} />
    </View>
  );
}

/**
 * Both sides are TOUCH wide whatever they hold, and the title gets the rest.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', flexDirection: 'row', paddingHorizontal: 10, paddingVertical: 10 },
  side: { alignItems: 'center', justifyContent: 'center', minHeight: TOUCH, width: TOUCH },
  title: { flex: 1 },
});
