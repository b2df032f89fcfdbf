import { useState } from 'react';
import type { useScreenReader as native } from './useScreenReader';

/** A tap or click also leaves the focus in the view, but needn't stop it. */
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
