import type { unblockWheel as native } from './unblockWheel';

type Internals = { _listRef?: { teardownWebWheelHandler?: () => void } } | null;

/**
 * For lists that stand upside down, react-native-web looks at each turn of the wheel over any list,
 * and the browser waits for it before it scrolls. Remove once it does so for those lists alone.
 */
export const unblockWheel: typeof native = (list) => {
  (list as unknown as Internals)?._listRef?.teardownWebWheelHandler?.();
};
