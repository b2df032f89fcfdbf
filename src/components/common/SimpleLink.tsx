import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colors, fonts } from '@/theme/theme';
import { Pressable } from './Pressable';

type SimpleLinkProps = {
  label: string;
  onPress?: (() => void) | undefined;
  color?: string;
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
  fontFamily?: string;
  isUnderlined?: boolean;
  linkStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function SimpleLink({ label, onPress, color = colors.white, ...look }: SimpleLinkProps) {
  const { fontSize = 12, fontWeight, fontFamily = fonts.gilroy.bold } = look;
  return (
    <Pressable
      role="link"
      onPress={onPress}
      size={fontSize * 1.4}
      style={[
        styles.link,
        look.isUnderlined && { borderBottomColor: color, borderBottomWidth: 1 },
        look.linkStyle,
      ]}
      textStyle={[{ color, fontFamily, fontSize, fontWeight }, look.textStyle]}
    >
      {label}
    </Pressable>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });
