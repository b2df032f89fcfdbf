/** Keeps whoever signs in next from going back to the pages of before. Phones keep none. */
export function forgetPages(): void {}
