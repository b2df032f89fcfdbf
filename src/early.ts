/** Phones have all code installed: see `early.web.ts`. */
export {};
