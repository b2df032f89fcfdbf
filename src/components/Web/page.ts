/** The app's font, which only browsers get; phones use their own. */
export const LETTERS = 'Manrope';

const LOOK = `color:#383838;font:16px/1.5 ${LETTERS},system-ui,sans-serif;overflow-wrap:anywhere;padding:15px`;
const RULES =
  'img{max-width:100%}a{color:inherit;font-weight:700}h1,h2,h3{line-height:1.2}div>:first-child{margin-top:0}';

/** Turns HTML text into a page with the app's width, margins and font. */
export const pageOf = (html: string) =>
  `<!doctype html><meta name="viewport" content="width=device-width, initial-scale=1"><style>${RULES}</style><div style="${LOOK}">${html}</div>`;

/**
 * Whether an address is a web page. Only those may be loaded: other schemes could run something in
 * the app.
 */
export function isWebPage(address: string): boolean {
  try {
    // Safari below 17 has no `canParse`.
    return /^https?:\/\/./i.test(address) && new URL(address).host !== '';
  } catch {
    return false;
  }
}
