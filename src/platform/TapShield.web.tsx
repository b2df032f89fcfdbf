import { useLayoutEffect } from 'react';
import type { TapShield as Native } from './TapShield';

/** A press of a key has no number, and is always meant. */
function take(click: MouseEvent) {
  if (!click.detail) return;
  click.preventDefault();
  click.stopPropagation();
}

/** Nothing was tapped here yet where the page has no activation: what comes first takes every tap. */
export const TapShield: typeof Native = ({ isUp, children }) => {
  useLayoutEffect(() => {
    if (!isUp || navigator.userActivation?.hasBeenActive === false) return;
    window.addEventListener('click', take, true);
    return () => window.removeEventListener('click', take, true);
  }, [isUp]);
  return children;
};
