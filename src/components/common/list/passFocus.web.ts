import { isSeen } from '@/platform/isSeen';
import type { passFocus as native } from './passFocus';

/** No field: a phone would open its keyboard. */
const PRESSED = ':is(button, [tabindex="0"]):not(:disabled, input, textarea)';

/** What has the focus in a row that leaves hands it on to what comes after the row, or before it. */
export const passFocus: typeof native = (row) => {
  const leaving = row as unknown as HTMLElement | null;
  if (!leaving?.contains(document.activeElement)) return;
  const page = leaving.closest('[role="main"], [aria-modal]') ?? document;
  const others = [...page.querySelectorAll<HTMLElement>(PRESSED)].filter(
    (other) => !leaving.contains(other) && isSeen(other) && !other.closest('[inert]'),
  );
  const isAfter = (other: HTMLElement) =>
    leaving.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING;
  (others.find(isAfter) ?? others.at(-1))?.focus({ preventScroll: true });
};
