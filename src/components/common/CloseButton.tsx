import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { FeatherButton } from './FeatherButton';

type CloseButtonProps = {
  onPress?: (() => void) | undefined;
  size: number;
  color?: string;
  /** Colour of the disc. Undefined: only the cross. */
  backgroundColor?: string | undefined;
  style?: StyleProp<ViewStyle>;
};

export function CloseButton({ size, backgroundColor, style, ...rest }: CloseButtonProps) {
  const { t } = useTexts();
  const cross = size / 1.5;
  return (
    <FeatherButton
      {...rest}
      label={t('common_close')}
      iconName="x"
      iconSize={cross}
      size={backgroundColor ? size : cross}
      backgroundColor={backgroundColor}
      style={[!backgroundColor && styles.bare, style]}
    />
  );
}

const styles = StyleSheet.create({ bare: { marginRight: 10 } });
