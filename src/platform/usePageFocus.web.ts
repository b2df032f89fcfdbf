import { useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { answer } from './browserBack';
import { isVisible } from './isVisible';
import type { usePageFocus as native } from './usePageFocus';

/** The pages and modals that are open, the latest last: each leads back to where the focus was in it. */
const open: (() => void)[] = [];

function isFocusLost() {
  const at = document.activeElement;
  return !at || at === document.body || !isVisible(at) || at.closest('[inert]');
}

/** The heading of what is shown: the page's own, unless it names another one of its parts. */
const titleOf = (place: HTMLElement, part?: string) =>
  [...place.querySelectorAll<HTMLElement>('h1, h2')].find((title) => title.textContent === part) ??
  place.querySelector('h1') ??
  place;

function focus(element: HTMLElement) {
  if (!element.matches('a, button, input, textarea, [tabindex]')) element.tabIndex = -1;
  element.focus({ preventScroll: true });
}

/** Focus of pages and modals: the title on opening, the last element on return. */
export const usePageFocus: typeof native = (isInFront, part) => {
  const frame = useRef<HostInstance>(null);
  const last = useRef<HTMLElement>(null);
  const told = useRef(part);

  useLayoutEffect(() => {
    if (!isInFront) return;
    const place = frame.current as unknown as HTMLElement;
    const modal = place.closest('[aria-modal]')?.closest<HTMLElement>('body > *');
    const opener = document.activeElement;
    const keep = ({ target }: FocusEvent) => {
      last.current = target as HTMLElement;
    };
    function goOn() {
      last.current?.focus({ preventScroll: true });
      if (isFocusLost()) focus(titleOf(place, told.current));
    }

    // React Native for Web's modals hear it only once they have risen.
    function closeOnEscape(event: KeyboardEvent) {
      if (event.key !== 'Escape') return;
      event.stopPropagation();
      answer();
    }

    // What had the focus may be drawn anew.
    const drawn = new MutationObserver(() => {
      if (last.current && !last.current.isConnected && isFocusLost())
        focus(titleOf(place, told.current));
    });

    place.addEventListener('focusin', keep);
    drawn.observe(place, { childList: true, subtree: true });
    modal?.addEventListener('keyup', closeOnEscape);
    open.push(goOn);
    // It gives itself the focus once it has risen, and once it has faded away it would give it back to
    // what has it now: its own edge, which will be gone.
    if (modal) {
      modal.inert = false;
      // What is in it may take the focus before it has risen, and would be told without it.
      place.closest('[aria-modal]')?.setAttribute('role', 'dialog');
      if (!modal.contains(document.activeElement))
        modal.querySelector<HTMLElement>('[tabindex]')?.focus();
    }
    // Else a tab was pressed, or the page has chosen a field itself.
    else if (isFocusLost()) goOn();

    return () => {
      place.removeEventListener('focusin', keep);
      drawn.disconnect();
      modal?.removeEventListener('keyup', closeOnEscape);
      open.splice(open.indexOf(goOn), 1);
      if (!modal) return;
      // It would hold the focus for as long as it fades away.
      modal.inert = true;
      const back = open.at(-1);
      if (back) back();
      else if (opener instanceof HTMLElement) opener.focus();
    };
  }, [isInFront]);

  useLayoutEffect(() => {
    if (told.current === part) return;
    told.current = part;
    const place = frame.current as unknown as HTMLElement;
    focus(titleOf(place, part));
  }, [part]);

  return frame;
};
