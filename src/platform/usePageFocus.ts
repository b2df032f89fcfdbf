import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';

/**
 * For the frame of a page or modal. Phones lead screen readers into what opens, and back to where they
 * were, by themselves; but not into another part of the same page.
 */
export function usePageFocus(
  _isInFront: boolean,
  /** The title of what it shows now, where it shows several things in turn. */
  part?: string,
): React.RefObject<HostInstance | null> | undefined {
  const told = useRef(part);
  useEffect(() => {
    if (told.current === part) return;
    told.current = part;
    if (part) AccessibilityInfo.announceForAccessibilityWithOptions(part, { queue: true });
  }, [part]);
  return undefined;
}
