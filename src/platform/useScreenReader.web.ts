import { useState } from 'react';
import type { useScreenReader as native } from './useScreenReader';

/** Who has pressed the part with a finger or the mouse leaves the focus in it, and sees it move. */
const isByKeyboard = (target: unknown) =>
  target instanceof HTMLElement && target.matches(':focus-visible');

export const useScreenReader: typeof native = () => {
  const [isReading, setIsReading] = useState(false);
  return {
    isReading,
    watched: {
      onFocus: ({ target }) => setIsReading(isByKeyboard(target)),
      onBlur: () => setIsReading(false),
    },
  };
};
