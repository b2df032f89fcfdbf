import type { StyleProp, ViewStyle } from 'react-native';
import { SimpleLink } from '@/components/common/SimpleLink';

export type Link = { label: string; action: () => void };

/** A secondary link on a sign-in page. */
export const AuthLink = ({ label, action, style }: Link & { style?: StyleProp<ViewStyle> }) => (
  <SimpleLink
    label={label}
    onPress={action}
    fontSize={14}
    isUnderlined
    linkStyle={[{ alignSelf: 'center' }, style]}
  />
);
