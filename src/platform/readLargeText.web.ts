import type { readLargeText as native } from './readLargeText';

/**
 * As a blob it arrives beside the page's own thread, which otherwise stands still for each piece. Browser
 * tests can't see such an answer.
 */
export const readLargeText: typeof native = async (response) => (await response.blob()).text();
