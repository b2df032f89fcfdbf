import { device, fire } from './app.ts';

type Field = HTMLInputElement | HTMLTextAreaElement;

const isField = (target: EventTarget | null): target is Field =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/** Sends all events of a touch to the element where it began. */
function listenToFinger() {
  let touched: Element | null = null;
  function touch(type: string, { clientX, clientY, timeStamp }: PointerEvent) {
    if (!touched) return;
    const isOver = type === 'topTouchEnd' || type === 'topTouchCancel';
    const place = { pageX: clientX, pageY: clientY, locationX: 1, locationY: 1 };
    const point = { identifier: 0, timestamp: timeStamp, ...place };
    fire(touched, type, { ...point, changedTouches: [point], touches: isOver ? [] : [point] });
    if (isOver) touched = null;
  }
  addEventListener('pointerdown', (event) => {
    touched = event.target as Element;
    touch('topTouchStart', event);
  });
  addEventListener('pointermove', (event) => touch('topTouchMove', event));
  addEventListener('pointerup', (event) => touch('topTouchEnd', event));
  addEventListener('pointercancel', (event) => touch('topTouchCancel', event));
  // Keep the focus: a phone's keyboard stays open until the app closes it.
  addEventListener('mousedown', (event) => isField(event.target) || event.preventDefault());
}

const SCREEN = 844;
const KEYBOARD = 336;

function tellOfKeyboard(isOpen: boolean) {
  const height = isOpen ? KEYBOARD : 0;
  const endCoordinates = { screenX: 0, screenY: SCREEN - height, width: 390, height };
  device(isOpen ? 'keyboardDidShow' : 'keyboardDidHide', { duration: 0, endCoordinates });
}

function listenToFields() {
  addEventListener('focusin', ({ target }) => {
    if (!isField(target)) return;
    fire(target, 'topFocus');
    tellOfKeyboard(true);
  });
  addEventListener('focusout', ({ target }) => {
    if (!isField(target)) return;
    fire(target, 'topBlur');
    fire(target, 'topEndEditing', { text: target.value });
    tellOfKeyboard(false);
  });
  addEventListener('input', ({ target }) => {
    if (!isField(target)) return;
    const eventCount = Number(target.dataset.typings ?? 0) + 1;
    target.dataset.typings = String(eventCount);
    fire(target, 'topChange', { text: target.value, eventCount });
  });
}

/** Enter submits a field. On other elements, Enter and Space work as on an external keyboard. */
function listenToKeys() {
  addEventListener('keydown', ({ key, target }) => {
    if (key === 'Enter' && target instanceof HTMLInputElement) {
      fire(target, 'topSubmitEditing', { text: target.value });
    } else if ((key === 'Enter' || key === ' ') && !isField(target)) {
      fire(target as Element, 'topClick');
    }
  });
}

function listenToLists() {
  function tell({ target: list }: Event) {
    if (!(list instanceof HTMLElement)) return;
    fire(list, 'topScroll', {
      contentOffset: { x: list.scrollLeft, y: list.scrollTop },
      contentSize: { width: list.scrollWidth, height: list.scrollHeight },
      layoutMeasurement: { width: list.clientWidth, height: list.clientHeight },
      contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
      // Scrolling must not cancel a touch.
      responderIgnoreScroll: true,
    });
  }
  addEventListener('scroll', tell, { capture: true });
}

/** Forwards touches, keys, typing and scrolling to the app. */
export function listenToMember() {
  listenToFinger();
  listenToFields();
  listenToKeys();
  listenToLists();
}
