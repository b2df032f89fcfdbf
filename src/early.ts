/** Phones have all code at hand: see `early.web.ts`. */
export {};
