import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** For a text that comes under `aria-live`, which iPhones know nothing of: reads it out there too. */
export function useSpoken(text: string | undefined): void {
  useEffect(() => {
    if (Platform.OS !== 'ios' || !text) return;
    // After what is being said of the button that was pressed.
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
}
