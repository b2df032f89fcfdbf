import type { linkProps as native } from './linkProps';

/** A text that can be pressed is left out of the Tab order by itself. */
export const linkProps: typeof native = (onPress) => ({
  role: 'link',
  onPress: () => onPress(),
  tabIndex: 0,
});
