import { Platform } from 'react-native';

/** Makes a list without buttons focusable, so that the keyboard can scroll it. */
export const tabStop = (label: string) => ({
  tabIndex: 0 as const,
  // With a label, phones would read out the list as a single element.
  ...(Platform.OS === 'web' && { role: 'group' as const, 'aria-label': label }),
});
