import { useEffect, useRef, useState } from 'react';
import { useTimeout } from '@/utils/useTimeout';

/** Time without a scroll event after which scrolling has ended. */
const SCROLL_END_MS = 100;
/** Delay before a video starts; the next page comes after twice that. */
const STEP_MS = 1000;

/**
 * `scrolling`: by the member or automatically. `settled`: scrolling has ended. `waiting`: the next
 * page comes soon. `playing`: the video plays. `still`: the video has ended, the slide stays.
 */
type Phase = 'scrolling' | 'settled' | 'waiting' | 'playing' | 'still';

interface SlideShow {
  count: number;
  /** False stops pages and videos, for instance while the screen is hidden. */
  isOn: boolean;
  hasVideo: (index: number) => boolean;
  /** Scrolls to a page. The scroll events then call `onMove`. */
  goTo: (index: number) => void;
}

/** Moves the carousel on automatically, except from a page that has played its video. */
export function useSlideShow({ count, isOn, hasVideo, goTo }: SlideShow) {
  const [index, setIndex] = useState(0);
  const [phase, setPhase] = useState<Phase>('settled');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useTimeout(STEP_MS, isOn && (phase === 'settled' || phase === 'waiting') && phase, () => {
    if (phase === 'settled') setPhase(hasVideo(index) ? 'playing' : 'waiting');
    else if (count > 1) goTo((index + 1) % count);
  });

  useEffect(() => {
    if (!isOn) return;
    return () => {
      clearTimeout(timer.current);
      setPhase('settled');
    };
  }, [isOn]);

  return {
    index: Math.min(index, Math.max(0, count - 1)),
    isPlaying: phase === 'playing',
    /** Call this on every scroll event, with the nearest page. */
    onMove(to: number) {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setPhase('settled'), SCROLL_END_MS);
      setPhase('scrolling');
      setIndex(to);
    },
    onPlayed: () => setPhase('still'),
    /** A broken video doesn't stop the carousel. */
    onVideoFailed: () => setPhase('waiting'),
  };
}
