import type { forgetPages as Native } from './formerPages';

/**
 * The browser's Back could open the last member's pages, whose params hold whole records. React
 * Navigation finds them by the id in `history.state`: without it, its history starts again.
 */
export const forgetPages: typeof Native = () => window.history.replaceState(null, '');
