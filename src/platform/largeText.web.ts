import type { largeText as native } from './largeText';

/**
 * As a blob it arrives beside the page's own thread, which otherwise stands still for each piece. Browser
 * tests can't see such an answer.
 */
export const largeText: typeof native = async (response) => (await response.blob()).text();
