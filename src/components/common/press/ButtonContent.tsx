import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { fonts } from '@/theme/theme';
import { Icon } from '../Icon';
import type { IconName } from '../icons';
import { Spinner } from '../Spinner';
import { Text } from '../Text';

type ButtonContentProps = {
  label: string;
  icon?: IconName | undefined;
  color: string;
  /** The colour of the button. */
  on: string;
  isWorking: boolean;
  style?: StyleProp<TextStyle>;
};

/** The icon and label of a button. A spinner covers them while it works, so its size stays. */
export function ButtonContent({ label, icon, color, on, isWorking, style }: ButtonContentProps) {
  const hidden = isWorking && styles.hidden;
  return (
    <>
      {icon && <Icon name={icon} size={20} color={color} style={hidden} />}
      <Text style={[styles.label, { color }, icon && styles.afterIcon, style, hidden]}>
        {label}
      </Text>
      {isWorking && <Spinner color={color} on={on} style={StyleSheet.absoluteFill} />}
    </>
  );
}

const styles = StyleSheet.create({
  label: {
    flexShrink: 1,
    fontFamily: fonts.montserrat,
    fontSize: 12,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  afterIcon: { textAlign: 'left' },
  hidden: { opacity: 0 },
});
