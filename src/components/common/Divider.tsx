import { type StyleProp, View, type ViewStyle } from 'react-native';

type DividerProps = { color?: string; fullWidth?: boolean; style?: StyleProp<ViewStyle> };

export function Divider({ color, fullWidth = false, style }: DividerProps) {
  const width = fullWidth ? '100%' : 23;
  return <View style={[{ backgroundColor: color, borderRadius: 15, height: 2, width }, style]} />;
}
