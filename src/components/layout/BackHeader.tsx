import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GoBackButton } from '@/components/common/GoBackButton';
import { TOUCH_TARGET } from '@/components/common/Pressable';
import { colors } from '@/theme/theme';

type BackHeaderProps = {
  onBack: () => void;
  /** The page's title. */
  children: ReactNode;
  /** Another button, on the right. */
  end?: ReactNode;
};

/** Header of a white page, with a Back button and a centred title. */
export const BackHeader = ({ onBack, children, end }: BackHeaderProps) => (
  <View style={styles.head}>
    <View style={styles.side}>
      <GoBackButton nonAbsolute color={colors.black} onClick={onBack} />
    </View>
    <View style={styles.middle}>{children}</View>
    <View style={styles.side}>{end}</View>
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', flexDirection: 'row', padding: 10 },
  side: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: TOUCH_TARGET,
    width: TOUCH_TARGET,
  },
  middle: { flex: 1 },
});
