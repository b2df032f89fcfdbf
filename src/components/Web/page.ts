/** Gives a text in HTML the width and the margins of the screen. */
export const pageOf = (html: string) =>
  `<!doctype html><meta name="viewport" content="width=device-width, initial-scale=1"><div style="font-family:sans-serif;padding:15px">${html}</div>`;

/** What may be loaded: any other scheme could run something in the app. */
export const isWebPage = (address: string) =>
  /^https?:\/\/./i.test(address) && URL.canParse(address);
