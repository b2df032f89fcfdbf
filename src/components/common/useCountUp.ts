import { useEffect, useRef, useState } from 'react';
import { useReducedMotion } from '@/utils/useReducedMotion';

const DURATION_MS = 900;

/**
 * Animates a number to its new value, for points or a progress ring. The first value only moves if
 * `from` is given.
 */
export function useCountUp(value: number, from = value): number {
  const isStill = useReducedMotion();
  const [shown, setShown] = useState(from);
  const latest = useRef(from);

  useEffect(() => {
    const start = latest.current;
    if (start === value) return;
    let frame = 0;
    let begun: number | undefined;
    function step(now: number) {
      begun ??= now;
      const progress = isStill ? 1 : Math.min((now - begun) / DURATION_MS, 1);
      // Slow down towards the end.
      latest.current = start + (value - start) * (1 - (1 - progress) ** 3);
      setShown(latest.current);
      if (progress < 1) frame = requestAnimationFrame(step);
    }
    frame = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame);
  }, [value, isStill]);

  return shown;
}
