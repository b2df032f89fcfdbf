import { Dimensions } from 'react-native';

/** On a wide screen the app is a column (`public/index.html`): use its width as the window's. */
function limitWidth({ window }: { window: { width: number } }) {
  window.width = document.body.clientWidth;
}

limitWidth({ window: Dimensions.get('window') });
// Subscribed before any component, so that all of them read the corrected width.
Dimensions.addEventListener('change', limitWidth);

const scrolls = (element: Element) =>
  element.scrollHeight > element.clientHeight &&
  /auto|scroll/.test(getComputedStyle(element).overflowY);

/** Pixels per line: Firefox reports the wheel in lines. */
const LINE = 40;

/** With the mouse beside the column, the wheel scrolls what is at the column's centre. */
function moveInFront({ target, deltaY, deltaMode }: WheelEvent) {
  if (target !== document.documentElement) return;
  const { left, width, height } = document.body.getBoundingClientRect();
  let element = document.elementFromPoint(left + width / 2, height / 2);
  while (element && !scrolls(element)) element = element.parentElement;
  element?.scrollBy(0, deltaMode === WheelEvent.DOM_DELTA_LINE ? LINE * deltaY : deltaY);
}

document.addEventListener('wheel', moveInFront, { passive: true });
