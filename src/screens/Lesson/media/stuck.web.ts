import type { stuck as native } from './stuck';

/** The browser does it in step with the finger; the types know only phones. */
export const stuck: typeof native = (_, at) => ({ position: 'sticky', top: -at });
