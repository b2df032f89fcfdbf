import { Platform } from 'react-native';

/** For a list of nothing but words or pictures: the keyboard stops there, to scroll it. */
export const tabStop = (label: string) => ({
  tabIndex: 0 as const,
  // Phones would read out a list with a label as one.
  ...(Platform.OS === 'web' && { role: 'group' as const, 'aria-label': label }),
});
