import { useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import type { usePlace as native } from './usePlace';

/** The pages and modals that are open, the latest last: each leads back to where the focus was in it. */
const open: (() => void)[] = [];

function isFocusLost() {
  const at = document.activeElement;
  return !at || at === document.body || !at.checkVisibility() || at.closest('[inert]');
}

/** The title of what is shown: a page of slides has several. */
const titleOf = (place: HTMLElement) =>
  place.querySelector<HTMLElement>('h1:not([aria-hidden="true"] *)') ?? place;

function focus(element: HTMLElement) {
  if (!element.matches('a, button, input, textarea, [tabindex]')) element.tabIndex = -1;
  element.focus({ preventScroll: true });
}

/**
 * Browsers leave keyboards and screen readers nowhere when a page or modal comes or goes. They begin at
 * a page's title, and go on where they were on one that is back.
 */
export const usePlace: typeof native = (isInFront, part) => {
  const frame = useRef<HostInstance>(null);
  const last = useRef<HTMLElement>(null);
  const told = useRef(part);

  useLayoutEffect(() => {
    if (!isInFront) return;
    const place = frame.current as unknown as HTMLElement;
    const modal = place.closest('[aria-modal]')?.closest<HTMLElement>('body > *');
    const keep = ({ target }: FocusEvent) => {
      last.current = target as HTMLElement;
    };
    function goOn() {
      last.current?.focus({ preventScroll: true });
      if (isFocusLost()) focus(titleOf(place));
    }

    place.addEventListener('focusin', keep);
    open.push(goOn);
    // It gives itself the focus once it has risen, and once it has faded away it would give it back to
    // what has it now: its own edge, which will be gone.
    if (modal) {
      modal.inert = false;
      modal.querySelector<HTMLElement>('[tabindex]')?.focus();
    }
    // Else a tab was pressed, or the page has chosen a field itself.
    else if (isFocusLost()) goOn();

    return () => {
      place.removeEventListener('focusin', keep);
      open.splice(open.indexOf(goOn), 1);
      if (!modal) return;
      // It would hold the focus for as long as it fades away.
      modal.inert = true;
      open.at(-1)?.();
    };
  }, [isInFront]);

  useLayoutEffect(() => {
    if (told.current === part) return;
    told.current = part;
    const place = frame.current as unknown as HTMLElement;
    focus(titleOf(place));
  }, [part]);

  return frame;
};
