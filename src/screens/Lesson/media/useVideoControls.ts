import { useState } from 'react';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { useTimeout } from '@/utils/useTimeout';

const SHOWN_MS = 4000;

interface Beginning {
  /** It may come late: the time of its controls begins with it. */
  isThere: boolean;
  /** The member has asked for the video itself. */
  isAskedFor: boolean;
  /** It is heard at each visit of its page. */
  hasSound: boolean;
}

/** What a lesson's video does, and whether its controls lie over it. It begins by itself. */
export function useVideoControls({ isThere, isAskedFor, hasSound }: Beginning) {
  const isStill = useReducedMotion();
  const [chosen, setChosen] = useState(isAskedFor ? { isPaused: false } : undefined);
  const [isMuted, setIsMuted] = useState(!isAskedFor && !hasSound);
  /** The last touch, for as long as the controls stay after it. */
  const [touch, setTouch] = useState<object | null>({});
  // Who wants less movement starts it by hand.
  const isPaused = chosen ? chosen.isPaused : isStill;

  useTimeout(SHOWN_MS, isThere && touch, () => setTouch(null));
  useOnFocus(() => hasSound && setIsMuted(false));

  const show = () => setTouch({});
  const pause = (isNow: boolean) => setChosen({ isPaused: isNow });

  return {
    isPaused,
    isMuted,
    areShown: touch !== null,
    show,

    /** Plays with sound, as who asks for the video wants it. */
    listen() {
      pause(false);
      setIsMuted(false);
    },

    /** A press on the picture: brings the sound, takes it away, or goes on. */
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
