import { useState } from 'react';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { useTimeout } from '@/utils/useTimeout';

const SHOWN_MS = 4000;

interface Beginning {
  /** Whether the video is known yet; its controls only start to time out then. */
  hasVideo: boolean;
  /** Whether the member has opened the page for its video. */
  isAskedFor: boolean;
  /** Turns the sound on at each visit of the page. */
  hasSound: boolean;
}

/** State of a lesson's video, which plays automatically, and of its controls. */
export function useVideoControls({ hasVideo, isAskedFor, hasSound }: Beginning) {
  const isStill = useReducedMotion();
  const [chosen, setChosen] = useState(isAskedFor ? { isPaused: false } : undefined);
  const [isMuted, setIsMuted] = useState(!isAskedFor && !hasSound);
  /** The last touch; null once the controls have timed out. */
  const [touch, setTouch] = useState<object | null>({});
  // With reduced motion, no autoplay.
  const isPaused = chosen ? chosen.isPaused : isStill;

  useTimeout(SHOWN_MS, hasVideo && touch, () => setTouch(null));
  useOnFocus(() => hasSound && setIsMuted(false));

  const show = () => setTouch({});
  const pause = (isNow: boolean) => setChosen({ isPaused: isNow });

  return {
    isPaused,
    isMuted,
    areShown: touch !== null,
    show,

    /** Plays with sound, for members who ask for the video. */
    listen() {
      pause(false);
      setIsMuted(false);
    },

    /** Resumes a paused video, or else toggles the sound. */
    press() {
      show();
      if (isPaused) pause(false);
      else setIsMuted(!isMuted);
    },

    onControl(change: { isPlaying?: boolean; isMuted?: boolean }) {
      if (change.isPlaying !== undefined) pause(!change.isPlaying);
      if (change.isMuted !== undefined) setIsMuted(change.isMuted);
    },
  };
}
