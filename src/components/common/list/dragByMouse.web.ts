import type { dragByMouse as native } from './dragByMouse';
import { swallowClick } from './swallowClick';

/** So far the mouse may slip on a press. */
const SLIP = 5;

/** How long a page takes to come to rest: no Safari below 26.2 tells of it. */
const REST_MS = 500;

/** Goes on to the page that is nearest, where a list stops at whole pages: they may be narrow. */
function settle(node: HTMLElement) {
  const pages = Array.from(node.firstElementChild?.children ?? []) as HTMLElement[];
  const ways = pages.map(({ offsetLeft }) => offsetLeft - node.scrollLeft);
  const left = ways.sort((a, b) => Math.abs(a) - Math.abs(b))[0] ?? 0;
  const restore = () => {
    node.style.scrollSnapType = '';
  };
  if ('onscrollend' in window) node.addEventListener('scrollend', restore, { once: true });
  else setTimeout(restore, REST_MS);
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

/** Most mice have no wheel for a list that lies: they pull it along, as a finger does. */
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
  // Otherwise the browser would carry a picture away.
  node?.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  return () => gone.abort();
};
