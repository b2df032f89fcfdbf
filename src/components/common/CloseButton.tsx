import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FeatherButton } from './FeatherButton';
import { useSpoken } from './useSpoken';

type CloseButtonProps = {
  onPress?: (() => void) | undefined;
  size: number;
  color?: string;
  /** Without it the cross stands by itself, not in a disc. */
  backgroundColor?: string | undefined;
  style?: StyleProp<ViewStyle>;
};

export function CloseButton({ size, backgroundColor, style, ...rest }: CloseButtonProps) {
  const spoken = useSpoken();
  const cross = size / 1.5;
  return (
    <FeatherButton
      {...rest}
      label={spoken.close}
      iconName="x"
      iconSize={cross}
      size={backgroundColor ? size : cross}
      backgroundColor={backgroundColor}
      style={[!backgroundColor && styles.bare, style]}
    />
  );
}

const styles = StyleSheet.create({ bare: { marginRight: 10 } });
