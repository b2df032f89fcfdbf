import type { forgetPages as Native } from './formerPages';

/**
 * The browser can go back, and the pages there hold whole records. The navigation finds them by the
 * mark of the present entry: where that is missing, it begins anew.
 */
export const forgetPages: typeof Native = () => window.history.replaceState(null, '');
