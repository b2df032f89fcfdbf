import type { linkProps as native } from './linkProps';

/** Without `tabIndex`, a pressable text is not in the tab order. */
export const linkProps: typeof native = (onPress) => ({
  role: 'link',
  onPress: () => onPress(),
  tabIndex: 0,
});
