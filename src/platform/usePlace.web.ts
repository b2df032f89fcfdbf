import { useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import type { usePlace as native } from './usePlace';

/**
 * Browsers leave keyboards and screen readers nowhere when a page comes or goes. They begin at its
 * title, and go on where they were on a page that is back.
 */
export const usePlace: typeof native = (isInFront) => {
  const frame = useRef<HostInstance>(null);
  const last = useRef<Element>(null);

  useLayoutEffect(() => {
    const page = frame.current as unknown as HTMLElement;
    const keep = ({ target }: FocusEvent) => {
      last.current = target as Element;
    };
    page.addEventListener('focusin', keep);
    return () => page.removeEventListener('focusin', keep);
  }, []);

  useLayoutEffect(() => {
    const at = document.activeElement;
    // A tab that was pressed, or a field that the page has chosen itself.
    if (!isInFront || (at && at !== document.body && at.checkVisibility())) return;
    const page = frame.current as unknown as HTMLElement;
    const place = last.current?.isConnected ? last.current : (page.querySelector('h1') ?? page);
    if (!place.matches('a, button, input, textarea, [tabindex]'))
      place.setAttribute('tabindex', '-1');
    (place as HTMLElement).focus({ preventScroll: true });
  }, [isInFront]);

  return frame;
};
