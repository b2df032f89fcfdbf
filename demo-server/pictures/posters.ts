import { emojiData } from './emoji.ts';
import { image, lettering, svg, words } from './svg.ts';
import { SHADOW, toneOf } from './tones.ts';

/** `title` is broken into lines at "|"; `more` are the codes of small emojis around the large one. */
export type Poster = { kicker?: string; title?: string; more?: string };

const INK = '#1b1640';

function ground(width: number, height: number, tone: number): string {
  const [light, middle, deep] = toneOf(tone);
  return `<defs><linearGradient id="g" x2=".5" y2="1"><stop offset="0" stop-color="${light}"/>
<stop offset=".6" stop-color="${middle}"/><stop offset="1" stop-color="${deep}"/></linearGradient>${SHADOW}</defs>
<rect width="${width}" height="${height}" fill="url(#g)"/>`;
}

const around = (more: string | undefined, places: [x: number, y: number, size: number][]) =>
  (more?.split(',') ?? []).map((codes, index) => {
    const data = emojiData(codes);
    const [x, y, size] = places[index] ?? [0, 0, 0];
    const turn = `transform="rotate(${index % 2 ? 14 : -14} ${x + size / 2} ${y + size / 2})"`;
    return data ? image(data, x, y, size, turn) : '';
  });

const lines = (title: string, x: number, y: number, size: number) =>
  title
    .split('|')
    .map((line, index) =>
      words(line, x, y + index * size * 1.08, size, `fill="${INK}" letter-spacing="-2"`),
    )
    .join('');

/**
 * A portrait poster for the top of Home. Small phones crop its top and bottom, and the app's
 * buttons cover them: keep the lowest third free of text.
 */
function top(data: string, tone: number, { kicker = '', title = '', more }: Poster): string {
  return svg(
    800,
    1026,
    `${lettering()}${ground(800, 1026, tone)}
<circle cx="400" cy="310" r="270" fill="#fff" opacity=".3"/><circle cx="400" cy="310" r="200" fill="#fff" opacity=".4"/>
<ellipse cx="400" cy="484" rx="190" ry="26" fill="url(#s)"/>${image(data, 225, 130, 350)}
${around(more, [
  [60, 300, 120],
  [630, 250, 110],
  [600, 580, 150],
  [70, 430, 100],
]).join('')}
${words(kicker.toUpperCase(), 64, 548, 28, `fill="${INK}" opacity=".65" letter-spacing="3"`)}
${lines(title, 60, 612, 68)}`,
  );
}

/**
 * A landscape poster for the news cards. Without a title, the emoji is in the middle. Without a
 * kicker, the title is larger, because the app shows the poster much smaller above a ranking.
 */
function news(data: string, tone: number, { kicker = '', title = '', more }: Poster): string {
  const x = title ? 545 : 375;
  const size = kicker ? 60 : 92;
  return svg(
    750,
    600,
    `${lettering()}${ground(750, 600, tone)}<circle cx="${x}" cy="230" r="230" fill="#fff" opacity=".35"/>
<ellipse cx="${x}" cy="400" rx="150" ry="22" fill="url(#s)"/>${image(data, x - 155, 80, 310)}
${around(more, [
  [300, 70, 90],
  [290, 240, 80],
]).join('')}
${words(kicker.toUpperCase(), 48, 92, 24, `fill="${INK}" opacity=".65" letter-spacing="3"`)}
${lines(title, 46, title.includes('|') ? 530 - size : 530, size)}`,
  );
}

const KINDS = { top, news };

export function drawPoster(kind: string, codes: string, tone: number, poster: Poster) {
  const data = emojiData(codes);
  return data && kind in KINDS ? KINDS[kind as keyof typeof KINDS](data, tone, poster) : undefined;
}
