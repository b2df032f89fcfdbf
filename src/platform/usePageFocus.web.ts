import { useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { handleBack } from './browserBack';
import { isVisible } from './isVisible';
import type { usePageFocus as native } from './usePageFocus';

/** Open pages and modals, the latest last. Each function restores the last focus there. */
const open: (() => void)[] = [];

function isFocusLost() {
  const at = document.activeElement;
  return !at || at === document.body || !isVisible(at) || at.closest('[inert]');
}

/** The heading to focus: that of the part shown, or the page's own. */
const titleOf = (element: HTMLElement, part?: string) =>
  [...element.querySelectorAll<HTMLElement>('h1, h2')].find(
    (title) => title.textContent === part,
  ) ??
  element.querySelector('h1') ??
  element;

function focus(element: HTMLElement) {
  if (!element.matches('a, button, input, textarea, [tabindex]')) element.tabIndex = -1;
  element.focus({ preventScroll: true });
}

/** Focus of pages and modals: the title on opening, the last element on return. */
export const usePageFocus: typeof native = (isInFront, part) => {
  const frame = useRef<HostInstance>(null);
  const last = useRef<HTMLElement>(null);
  const lastPart = useRef(part);

  useLayoutEffect(() => {
    if (!isInFront) return;
    const element = frame.current as unknown as HTMLElement;
    const modal = element.closest('[aria-modal]')?.closest<HTMLElement>('body > *');
    const opener = document.activeElement;
    const keep = ({ target }: FocusEvent) => {
      last.current = target as HTMLElement;
    };
    function goOn() {
      last.current?.focus({ preventScroll: true });
      if (isFocusLost()) focus(titleOf(element, lastPart.current));
    }

    // React Native for Web's modals handle Escape only after their opening animation.
    function closeOnEscape(event: KeyboardEvent) {
      if (event.key !== 'Escape') return;
      event.stopPropagation();
      handleBack();
    }

    // If the focused element is replaced, focus the title.
    const drawn = new MutationObserver(() => {
      if (last.current && !last.current.isConnected && isFocusLost())
        focus(titleOf(element, lastPart.current));
    });

    element.addEventListener('focusin', keep);
    drawn.observe(element, { childList: true, subtree: true });
    modal?.addEventListener('keyup', closeOnEscape);
    open.push(goOn);
    // After its closing animation, the modal would focus what has the focus now. Give it to the
    // modal's own edge, which is gone by then.
    if (modal) {
      modal.inert = false;
      // The modal sets its role only after the opening animation: too late for screen readers.
      element.closest('[aria-modal]')?.setAttribute('role', 'dialog');
      if (!modal.contains(document.activeElement))
        modal.querySelector<HTMLElement>('[tabindex]')?.focus();
    }
    // Otherwise keep the focus on the tab pressed, or on the field that the page has chosen.
    else if (isFocusLost()) goOn();

    return () => {
      element.removeEventListener('focusin', keep);
      drawn.disconnect();
      modal?.removeEventListener('keyup', closeOnEscape);
      open.splice(open.indexOf(goOn), 1);
      if (!modal) return;
      // Otherwise the closing modal keeps the focus during its animation.
      modal.inert = true;
      const back = open.at(-1);
      if (back) back();
      else if (opener instanceof HTMLElement) opener.focus();
    };
  }, [isInFront]);

  useLayoutEffect(() => {
    if (lastPart.current === part) return;
    lastPart.current = part;
    const element = frame.current as unknown as HTMLElement;
    focus(titleOf(element, part));
  }, [part]);

  return frame;
};
