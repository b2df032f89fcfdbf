import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

/** Focuses a view for keyboards and screen readers. Needs `accessible` and `tabIndex={-1}`. */
export function moveFocusTo(view: HostInstance | null): void {
  if (Platform.OS === 'web') view?.focus();
  else if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
