/** Placeholder for this server's address, replaced when an answer is sent. */
export const HOST = 'demo-host:';

/** Emojis are named by their code points. */
export const codes = (emoji: string) =>
  Array.from(emoji, (sign) => sign.codePointAt(0)?.toString(16).padStart(4, '0')).join('-');

/** `tone` selects the background colours. */
const scene = (kind: string) => (emoji: string, tone: number) =>
  `${HOST}/media/${kind}/${codes(emoji)}/${tone}.svg`;

/** An object on a soft square background. */
export const thing = scene('thing');
/** The object of `thing` in a room, in portrait format. */
export const room = scene('room');
/**
 * A member's portrait, a photo made by `scripts/drawFaces.ts`. Large companies repeat the faces,
 * but `who` gives each member their own address.
 */
export const face = (emoji: string, tone: number, who: number) =>
  `${HOST}/media/face/${codes(emoji)}-${tone}.webp?${who}`;
/** Only the emoji, without a background. */
export const sticker = (emoji: string) => scene('sticker')(emoji, 0);

/** Header picture of a group of categories. */
export const cover = (emoji: string) => scene('cover')(emoji, 0);

export const tabIcon = (name: string, color: string) => `${HOST}/media/tab/${name}/${color}.svg`;
export const companyLogo = (code: string) => `${HOST}/media/logo/${code.toLowerCase()}/white.svg`;
export const brandLogo = (name: string, color: string) =>
  `${HOST}/media/brand/${encodeURIComponent(name)}/${color}.svg`;
type Words = { kicker?: string; title: string; more?: string };

const poster =
  (kind: string) =>
  (emoji: string, tone: number, { kicker = '', title, more = '' }: Words) => {
    const around = Array.from(new Intl.Segmenter().segment(more), ({ segment }) => codes(segment));
    const query = new URLSearchParams({ kicker, title, more: around.join(',') });
    return `${scene(kind)(emoji, tone)}?${query}`;
  };

/** An advertisement with text, in portrait format, for the top of Home. */
export const topPoster = poster('top');
/** An advertisement with text, in landscape format, for the news. */
export const newsPoster = poster('news');

export const flag = (emoji: string) => sticker(emoji);
/** A PDF; `about` is its subtitle. */
export const paper = (name: string, about = '') =>
  `${HOST}/media/paper/${name}.pdf${about && `?about=${encodeURIComponent(about)}`}`;
export const clip = (name: string) => `${HOST}/media/clip/${name}.m3u8`;
/** A company's online shop, or one product in it. */
export const shop = (code: string, idproduct?: number) =>
  [HOST, 'shop', code, idproduct].filter(Boolean).join('/');
/** A form that members fill in. */
export const formPage = (code: string, idform: number) => `${HOST}/form/${code}/${idform}`;
/** A page that tells customers how to claim a refund. */
export const offerPage = (code: string, idpromo_product: number) =>
  `${HOST}/offer/${code}/${idpromo_product}`;
