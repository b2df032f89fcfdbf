/** Ignores the click that ends a drag. For browsers only: phones send none. */
export function swallowClick(): void {}
