import { swallowClick } from '@/components/common/list/swallowClick';

/** So far a finger may slip on a press. */
const SLIP = 8;
/** The disc follows more slowly than the finger, and no further than this. */
const REACH = 110;
/** Let go beyond this, and the page refreshes. */
const ENOUGH = 60;

interface Pull {
  moved(distance: number): void;
  /** Let go, or broken off. */
  ended(isFarEnough: boolean): void;
}

/**
 * Follows fingers and the mouse as they pull the content of `host` down while it stands at its
 * top. Gives the way to stop.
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
      // Up or sideways is somebody else's movement.
      if (down < -SLIP || Math.abs(x - start.x) > Math.max(SLIP, down)) start = null;
      if (!start || down <= SLIP) return;
      // The mouse would mark the texts that it passes.
      getSelection()?.removeAllRanges();
      host.style.userSelect = 'none';
    }
    if (event.cancelable) event.preventDefault();
    distance = Math.max(1, Math.min((down - SLIP) / 2, REACH));
    pull.moved(distance);
  }

  function end(isLetGo: boolean) {
    if (start && distance > 0) {
      host.style.userSelect = '';
      pull.ended(isLetGo && distance >= ENOUGH);
      swallowClick();
    }
    start = null;
  }

  // Else Chrome reloads the whole page.
  scroller.style.overscrollBehaviorY = 'contain';

  const finger = ({ touches: [touch] }: TouchEvent) => touch ?? { clientX: 0, clientY: 0 };

  host.addEventListener(
    'touchstart',
    (event) => begin(finger(event).clientX, finger(event).clientY),
    { passive: true, signal },
  );
  const follow = (event: TouchEvent) => move(finger(event).clientX, finger(event).clientY, event);
  /** Only at the top: elsewhere the browser would wait for us before it scrolls. */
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
  // Otherwise the browser would carry a picture or a link away.
  host.addEventListener('dragstart', (event) => event.preventDefault(), { signal });

  return () => gone.abort();
}
