import type { unblockWheel as native } from './unblockWheel';

type Internals = { _listRef?: { teardownWebWheelHandler?: () => void } } | null;

/**
 * React Native for Web handles the wheel of every list, though only inverted ones need it, and the
 * browser waits for that before it scrolls. Remove this once it handles only inverted lists.
 */
export const unblockWheel: typeof native = (list) => {
  (list as unknown as Internals)?._listRef?.teardownWebWheelHandler?.();
};
