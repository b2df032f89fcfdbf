import type { dragByMouse as native } from './dragByMouse';
import { swallowClick } from './swallowClick';

/** How far the mouse may move during a press. */
const SLIP = 5;

/** Duration of the scrolling to a page: Safari before 26.2 has no `scrollend` event. */
const SCROLLING_MS = 500;

/** Scrolls a paged list to its nearest page, which may be narrower than the list. */
function settle(node: HTMLElement) {
  const pages = Array.from(node.firstElementChild?.children ?? []) as HTMLElement[];
  const distances = pages.map(({ offsetLeft }) => offsetLeft - node.scrollLeft);
  const left = distances.sort((a, b) => Math.abs(a) - Math.abs(b))[0] ?? 0;
  const restore = () => {
    node.style.scrollSnapType = '';
  };
  if ('onscrollend' in window) node.addEventListener('scrollend', restore, { once: true });
  else setTimeout(restore, SCROLLING_MS);
  if (Math.abs(left) < 1) restore();
  // Not scrollTo, which react-native-web has replaced by one of its own.
  else node.scrollBy({ left, behavior: 'smooth' });
}

function drag(node: HTMLElement, x: number) {
  const { scrollLeft } = node;
  const isPaged = getComputedStyle(node).scrollSnapType !== 'none';
  const drop = new AbortController();
  const { signal } = drop;
  let isMoved = false;

  function move({ clientX }: PointerEvent) {
    isMoved ||= Math.abs(clientX - x) > SLIP;
    if (!isMoved) return;
    if (isPaged) node.style.scrollSnapType = 'none';
    node.scrollLeft = scrollLeft + x - clientX;
  }

  function end() {
    drop.abort();
    if (!isMoved) return;
    if (isPaged) settle(node);
    swallowClick();
  }

  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', end, { signal });
}

/** Most mice have no horizontal wheel: they drag the list, as a finger does. */
export const dragByMouse: typeof native = (list) => {
  const node = list?.getScrollableNode() as HTMLElement | undefined;
  const gone = new AbortController();
  const { signal } = gone;
  node?.addEventListener(
    'pointerdown',
    ({ pointerType, button, clientX }) => {
      if (pointerType === 'mouse' && button === 0) drag(node, clientX);
    },
    { signal },
  );
  // Keep the browser from dragging pictures.
  node?.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  return () => gone.abort();
};
