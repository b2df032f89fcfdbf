import { type ComponentRef, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, type View } from 'react-native';

/**
 * For what has come in the place of something else: keyboards and screen readers go on from the view
 * that gets this ref. It needs `accessible` and `tabIndex={-1}`.
 */
export function useReadFrom() {
  const start = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (Platform.OS === 'web') start.current?.focus();
    else if (start.current) AccessibilityInfo.sendAccessibilityEvent(start.current, 'focus');
  }, []);
  return start;
}
