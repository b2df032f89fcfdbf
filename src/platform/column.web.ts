import { Dimensions } from 'react-native';

/** On a wide screen the page is a column (`public/index.html`): that is the app's window. */
function limitWidth({ window }: { window: { width: number } }) {
  window.width = document.body.clientWidth;
}

limitWidth({ window: Dimensions.get('window') });
// It hears of a new size before anything that draws.
Dimensions.addEventListener('change', limitWidth);

const scrolls = (place: Element) =>
  place.scrollHeight > place.clientHeight && /auto|scroll/.test(getComputedStyle(place).overflowY);

/** Firefox counts in lines. */
const LINE = 40;

/** Beside the column the wheel moves what lies in front in its middle, as on any other page. */
function moveInFront({ target, deltaY, deltaMode }: WheelEvent) {
  if (target !== document.documentElement) return;
  const { left, width, height } = document.body.getBoundingClientRect();
  let place = document.elementFromPoint(left + width / 2, height / 2);
  while (place && !scrolls(place)) place = place.parentElement;
  place?.scrollBy(0, deltaMode === WheelEvent.DOM_DELTA_LINE ? LINE * deltaY : deltaY);
}

document.addEventListener('wheel', moveInFront, { passive: true });
