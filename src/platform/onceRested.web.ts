import type { onceRested as native } from './onceRested';

/**
 * Browsers look in time. React Native for Web takes over a new action a moment after they do: one that
 * still rests would lose the tap.
 */
export const onceRested: typeof native = (_hasRested, action) => action;
