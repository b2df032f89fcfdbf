import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, theme } from '@/theme/theme';
import { Title } from './Title';

interface TooltipTextProps {
  children: string;
  backgroundColor?: string;
  color?: string;
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** A bubble that points at the element above it. */
export function TooltipText({ children, backgroundColor, style, ...text }: TooltipTextProps) {
  const { color = colors.white, fontSize = 12 } = text;
  return (
    <View style={[styles.bubble, { backgroundColor }, style]}>
      <View style={[styles.notch, { backgroundColor }]} />
      <Title level={0} label={children} color={color} fontSize={fontSize} />
    </View>
  );
}

const NOTCH = 14;

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'center',
    borderRadius: 15,
    boxShadow: theme.shadow,
    marginTop: NOTCH / 2,
    maxWidth: 320,
    padding: 15,
  },
  notch: {
    height: NOTCH,
    left: '50%',
    marginLeft: -NOTCH / 2,
    position: 'absolute',
    top: -NOTCH / 2,
    transform: [{ rotate: '45deg' }],
    width: NOTCH,
  },
});
