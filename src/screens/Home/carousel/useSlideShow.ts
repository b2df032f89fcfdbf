import { useEffect, useRef, useState } from 'react';
import { useTimeout } from '@/utils/useTimeout';

/** Without a scroll event for so long, the pages have come to rest. */
const REST_MS = 100;
/** From the rest of a page to its video, or half of the way to the next page. */
const STEP_MS = 1000;

/**
 * `scrolling`: under the finger, or on the way. `settled`: has come to rest. `waiting`: goes on
 * soon. `playing`: its video runs. `still`: has played, and stays until the member goes on.
 */
type Phase = 'scrolling' | 'settled' | 'waiting' | 'playing' | 'still';

interface SlideShow {
  count: number;
  /** Nothing moves while the screen is out of sight. */
  isOn: boolean;
  hasVideo: (index: number) => boolean;
  /** Scrolls there, which `onMove` is told of in turn. */
  goTo: (index: number) => void;
}

/** The carousel's own movement: page after page, with a stop where a video plays. */
export function useSlideShow({ count, isOn, hasVideo, goTo }: SlideShow) {
  const [index, setIndex] = useState(0);
  const [phase, setPhase] = useState<Phase>('settled');
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  useTimeout(STEP_MS, isOn && (phase === 'settled' || phase === 'waiting') && phase, () => {
    if (phase === 'settled') setPhase(hasVideo(index) ? 'playing' : 'waiting');
    else if (count > 1) goTo((index + 1) % count);
  });

  useEffect(() => {
    if (!isOn) return;
    return () => {
      clearTimeout(rest.current);
      setPhase('settled');
    };
  }, [isOn]);

  return {
    index: Math.min(index, Math.max(0, count - 1)),
    isPlaying: phase === 'playing',
    /** For every scroll event, with the page that is nearest. */
    onMove(to: number) {
      clearTimeout(rest.current);
      rest.current = setTimeout(() => setPhase('settled'), REST_MS);
      setPhase('scrolling');
      setIndex(to);
    },
    onPlayed: () => setPhase('still'),
    /** A broken video holds nobody up. */
    onVideoFailed: () => setPhase('waiting'),
  };
}
