import { isVisible } from '@/platform/isVisible';
import type * as native from './passFocus';

/** No text fields: focusing one would open the keyboard of a phone. */
const PRESSED = ':is(button, [tabindex="0"]):not(:disabled, input, textarea)';

/** If a leaving row has the focus, moves it to the next element after the row, or before it. */
export const passFocus: typeof native.passFocus = (row) => {
  const leaving = row as unknown as HTMLElement | null;
  if (!leaving?.contains(document.activeElement)) return;
  const page = leaving.closest('[role="main"], [aria-modal]') ?? document;
  const others = [...page.querySelectorAll<HTMLElement>(PRESSED)].filter(
    (other) => !leaving.contains(other) && isVisible(other) && !other.closest('[inert]'),
  );
  const isAfter = (other: HTMLElement) =>
    leaving.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING;
  (others.find(isAfter) ?? others.at(-1))?.focus({ preventScroll: true });
};

/**
 * Lists remove rows that are far off-screen. If such a row had the focus, the keyboard could no
 * longer scroll, and Tab would start again at the top: move the focus to a visible row.
 */
export const moveFocusWithScroll: typeof native.moveFocusWithScroll = (list) => {
  const node = list?.getScrollableNode() as HTMLElement | undefined;
  if (!node) return () => {};
  const topOf = (element: Element) => element.getBoundingClientRect().top;

  const observer = new IntersectionObserver(
    ([row]) => {
      if (!row || row.isIntersecting || row.target !== document.activeElement) return;
      const others = [...node.querySelectorAll<HTMLElement>(PRESSED)];
      others.find((other) => topOf(other) >= topOf(node))?.focus({ preventScroll: true });
    },
    { root: node, rootMargin: '100%' },
  );

  function watch({ target }: FocusEvent) {
    observer.disconnect();
    if (target instanceof Element && target.matches(PRESSED)) observer.observe(target);
  }

  node.addEventListener('focusin', watch);
  return () => {
    node.removeEventListener('focusin', watch);
    observer.disconnect();
  };
};
