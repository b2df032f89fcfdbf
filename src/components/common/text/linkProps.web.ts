import type { linkProps as native } from './linkProps';

/** A text that can be pressed is left out of the Tab order by itself, and deaf to the keyboard. */
export const linkProps: typeof native = (onPress) => ({
  role: 'link',
  onPress: () => onPress(),
  tabIndex: 0,
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key === 'Enter') onPress();
  },
});
