import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

/** Keyboards and screen readers go on from this view. It needs `accessible` and `tabIndex={-1}`. */
export function moveFocusTo(view: HostInstance | null): void {
  if (Platform.OS === 'web') view?.focus();
  else if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
