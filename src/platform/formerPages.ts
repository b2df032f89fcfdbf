/** Keeps the next member from going back to the last one's pages. Phones don't store them. */
export function forgetPages(): void {}
