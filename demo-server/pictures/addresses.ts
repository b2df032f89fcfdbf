/** Stands for the address under which the app reached this server; put in when an answer leaves. */
export const HOST = 'demo-host:';

/** Emojis are named by their code points. */
export const codes = (emoji: string) =>
  Array.from(emoji, (sign) => sign.codePointAt(0)?.toString(16).padStart(4, '0')).join('-');

/** `tone` picks the colours of the ground. */
const scene = (kind: string) => (emoji: string, tone: number) =>
  `${HOST}/media/${kind}/${codes(emoji)}/${tone}.svg`;

/** A thing on a soft square ground. */
export const thing = scene('thing');
/** The same thing in a room, upright. */
export const room = scene('room');
/**
 * A face, cut at the shoulders. Members send photos, so it is one too: `scripts/drawFaces.ts` takes
 * it. `who`: in a large company the same faces come as often as there are members, each by itself.
 */
export const face = (emoji: string, tone: number, who: number) =>
  `${HOST}/media/face/${codes(emoji)}-${tone}.webp?${who}`;
/** The bare emoji, without a ground. */
export const sticker = (emoji: string) => scene('sticker')(emoji, 0);

/** A heading over several categories. */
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

/** An advertisement with words: upright, for the top of Home. */
export const topPoster = poster('top');
/** The same, lying, for the news. */
export const newsPoster = poster('news');

export const flag = (emoji: string) => sticker(emoji);
/** A PDF; `about` is what it calls itself. */
export const paper = (name: string, about = '') =>
  `${HOST}/media/paper/${name}.pdf${about && `?about=${encodeURIComponent(about)}`}`;
export const clip = (name: string) => `${HOST}/media/clip/${name}.m3u8`;
/** A company's online shop, or one product in it. */
export const shop = (code: string, idproduct?: number) =>
  [HOST, 'shop', code, idproduct].filter(Boolean).join('/');
/** A form that members fill in. */
export const formPage = (code: string, idform: number) => `${HOST}/form/${code}/${idform}`;
/** Tells customers how they get money back. */
export const offerPage = (code: string, idpromo_product: number) =>
  `${HOST}/offer/${code}/${idpromo_product}`;
