import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';

/**
 * Manages the focus of a page or modal; the result is the `ref` of its frame. Phones need help only
 * when the page shows another part: its title is announced.
 */
export function usePageFocus(
  _isInFront: boolean,
  /** Title of the part shown, if the page shows several in turn. */
  part?: string,
): React.RefObject<HostInstance | null> | undefined {
  const lastPart = useRef(part);
  useEffect(() => {
    if (lastPart.current === part) return;
    lastPart.current = part;
    if (part) AccessibilityInfo.announceForAccessibilityWithOptions(part, { queue: true });
  }, [part]);
  return undefined;
}
