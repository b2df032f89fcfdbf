import type { useBackPress as native } from './useBackPress';

/** A browser's Back walks its history, and is nobody else's. */
export const useBackPress: typeof native = () => {};
