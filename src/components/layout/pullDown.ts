import { swallowClick } from '@/components/common/list/swallowClick';

/** Movement that still counts as a press, in pixels. */
const SLIP = 8;
/** Maximum distance of the disc, which moves at half the speed of the finger. */
const REACH = 110;
/** Pull distance from which the page refreshes on release. */
const ENOUGH = 60;

interface Pull {
  moved(distance: number): void;
  /** Called when the pull is released or cancelled. */
  ended(isFarEnough: boolean): void;
}

/**
 * Watches fingers and the mouse pulling the content of `host` down while it is at its top. Returns
 * a function that stops watching.
 */
export function watchPulls(host: HTMLElement, scroller: HTMLElement, pull: Pull): () => void {
  let start: { x: number; y: number } | null = null;
  let distance = 0;
  const gone = new AbortController();
  const { signal } = gone;

  function begin(x: number, y: number) {
    start = scroller.scrollTop <= 0 ? { x, y } : null;
    distance = 0;
  }

  function move(x: number, y: number, event: Event) {
    if (!start) return;
    const down = y - start.y;
    if (distance === 0) {
      // Leave movements up or sideways to others.
      if (down < -SLIP || Math.abs(x - start.x) > Math.max(SLIP, down)) start = null;
      if (!start || down <= SLIP) return;
      // Otherwise the mouse selects the texts that it passes.
      getSelection()?.removeAllRanges();
      host.style.userSelect = 'none';
    }
    if (event.cancelable) event.preventDefault();
    distance = Math.max(1, Math.min((down - SLIP) / 2, REACH));
    pull.moved(distance);
  }

  function end(isReleased: boolean) {
    if (start && distance > 0) {
      host.style.userSelect = '';
      pull.ended(isReleased && distance >= ENOUGH);
      swallowClick();
    }
    start = null;
  }

  // Otherwise Chrome reloads the whole page.
  scroller.style.overscrollBehaviorY = 'contain';

  const finger = ({ touches: [touch] }: TouchEvent) => touch ?? { clientX: 0, clientY: 0 };

  host.addEventListener(
    'touchstart',
    (event) => begin(finger(event).clientX, finger(event).clientY),
    { passive: true, signal },
  );
  const follow = (event: TouchEvent) => move(finger(event).clientX, finger(event).clientY, event);
  /** Listen only at the top: elsewhere, this listener would delay scrolling. */
  function watchMoves() {
    if (scroller.scrollTop > 0) host.removeEventListener('touchmove', follow);
    else host.addEventListener('touchmove', follow, { passive: false, signal });
  }
  watchMoves();
  scroller.addEventListener('scroll', watchMoves, { passive: true, signal });
  host.addEventListener('touchend', () => end(true), { signal });
  host.addEventListener('touchcancel', () => end(false), { signal });

  host.addEventListener(
    'pointerdown',
    ({ pointerType, button, target, clientX, clientY }) => {
      const isField = (target as Element).matches('input, textarea');
      if (pointerType === 'mouse' && button === 0 && !isField) begin(clientX, clientY);
    },
    { signal },
  );
  window.addEventListener(
    'pointermove',
    (event) => {
      if (event.pointerType === 'mouse') move(event.clientX, event.clientY, event);
    },
    { signal },
  );
  window.addEventListener('pointerup', ({ pointerType }) => pointerType === 'mouse' && end(true), {
    signal,
  });
  // Otherwise the browser drags pictures and links.
  host.addEventListener('dragstart', (event) => event.preventDefault(), { signal });

  return () => gone.abort();
}
