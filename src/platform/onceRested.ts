type Action = () => void;

/**
 * The action of a button that rests for a moment. Phones look at `pointerEvents` before a busy app has
 * drawn anew, so it looks once more.
 */
export function onceRested(hasRested: boolean, action: Action): Action {
  return () => {
    if (hasRested) action();
  };
}
