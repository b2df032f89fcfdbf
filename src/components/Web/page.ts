const LOOK = 'color:#383838;font:16px/1.5 system-ui,sans-serif;overflow-wrap:anywhere;padding:15px';

/** Gives a text in HTML the width, the margins and the letters of the device. */
export const pageOf = (html: string) =>
  `<!doctype html><meta name="viewport" content="width=device-width, initial-scale=1"><style>img{max-width:100%}</style><div style="${LOOK}">${html}</div>`;

/** What may be loaded: any other scheme could run something in the app. */
export const isWebPage = (address: string) =>
  /^https?:\/\/./i.test(address) && URL.canParse(address);
