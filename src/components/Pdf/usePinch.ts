import { type RefObject, useEffect, useEffectEvent } from 'react';

const distance = ([one, other]: TouchList) =>
  one && other ? Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY) : 0;

/** Scales the content during a pinch. `onPinch` gets the factor when the fingers are lifted. */
export function usePinch(content: RefObject<HTMLElement | null>, onPinch: (by: number) => void) {
  const tell = useEffectEvent(onPinch);

  useEffect(() => {
    const node = content.current;
    const scroller = node?.parentElement;
    if (!node || !scroller) return;
    const gone = new AbortController();
    const options = { passive: true, signal: gone.signal };
    let start = 0;
    let by = 1;

    function begin({ touches }: TouchEvent) {
      if (!node || !scroller) return;
      start = distance(touches);
      const { scrollLeft, scrollTop, clientWidth, clientHeight } = scroller;
      const middle = [scrollLeft + clientWidth / 2, scrollTop + clientHeight / 2];
      node.style.transformOrigin = middle.map((offset) => `${offset}px`).join(' ');
    }

    function move({ touches }: TouchEvent) {
      if (start === 0 || touches.length !== 2 || !node) return;
      by = distance(touches) / start;
      node.style.transform = `scale(${by})`;
    }

    function end() {
      if (by !== 1 && node) {
        node.style.transform = '';
        tell(by);
      }
      start = 0;
      by = 1;
    }

    node.addEventListener('touchstart', begin, options);
    node.addEventListener('touchmove', move, options);
    node.addEventListener('touchend', end, options);
    node.addEventListener('touchcancel', end, options);
    return () => gone.abort();
  }, [content]);
}
