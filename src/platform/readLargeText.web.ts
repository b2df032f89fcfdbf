import type { readLargeText as native } from './readLargeText';

/**
 * Reads the answer as a blob, which doesn't block the page: `text()` does, for each chunk. Browser
 * tests can't see the content of such an answer.
 */
export const readLargeText: typeof native = async (response) => (await response.blob()).text();
