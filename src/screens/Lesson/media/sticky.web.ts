import type { sticky as native } from './sticky';

/** The browser does it in step with the finger; the types know only phones. */
export const sticky: typeof native = (_, at) => ({ position: 'sticky', top: -at });
