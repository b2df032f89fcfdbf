import { isVisible } from '@/platform/isVisible';
import type * as native from './passFocus';

/** No field: a phone would open its keyboard. */
const PRESSED = ':is(button, [tabindex="0"]):not(:disabled, input, textarea)';

/** What has the focus in a row that leaves hands it on to what comes after the row, or before it. */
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
 * A row far out of sight is taken away. If it has the focus, the keyboard could scroll no further, and
 * would begin again at the top: the focus goes along with what is seen.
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
