import type { sticky as native } from './sticky';

/** Browsers do this without lag. The type is `object` as React Native doesn't know `sticky`. */
export const sticky: typeof native = (_, at) => ({ position: 'sticky', top: -at });
