import type { vibrate as native } from './vibrate';

/** In milliseconds; every second figure is a pause. */
const feelings = { tick: 8, success: [12, 80, 20], failure: [30, 60, 30, 60, 30] };

/** Only browsers on Android can, and only after the page was touched. */
export const vibrate: typeof native = (feeling) => {
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(feelings[feeling]);
};
