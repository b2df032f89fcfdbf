import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { legible } from '@/components/common/legible';
import { TOUCH } from '@/components/common/Pressable';
import { useButtonColors } from '@/components/common/useButtonColors';
import { colors, theme } from '@/theme/theme';

/** Marks what the member had best take next. One on a screen. */
export function NextMark({ style }: { style?: StyleProp<ViewStyle> }) {
  const { backgroundColor, color } = useButtonColors('primary');
  return (
    <View style={[styles.disc, { backgroundColor }, style]}>
      <Icon name="play" size={20} color={legible(color, backgroundColor)} filled />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    // Pictures may have the company's own colour.
    borderColor: colors.white,
    borderRadius: TOUCH,
    borderWidth: 2,
    boxShadow: theme.shadow,
    height: TOUCH,
    justifyContent: 'center',
    width: TOUCH,
  },
});
