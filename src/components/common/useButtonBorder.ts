import { useBackground } from './background';
import { isAlike } from './legible';

/** Border for a button that has the colour of the page. */
export function useButtonBorder(backgroundColor: string, color: string) {
  return isAlike(backgroundColor, useBackground()) && { boxShadow: `inset 0 0 0 2px ${color}` };
}
