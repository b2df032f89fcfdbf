/*
 * Draws an emoji as an SVG picture, with one function for each kind of scene. `drawScene` loads
 * the emoji's data, looks the kind up in `KINDS` and passes data and tone on. The scenes with a
 * background take their colours from `toneOf`; stickers and covers ignore the tone.
 */
import { emojiData } from './emoji.ts';
import { image, svg } from './svg.ts';
import { SHADOW, toneOf } from './tones.ts';

/**
 * SVG paints in order, so the emoji comes last, over its shadow. It is centred (96 + 288 + 96 =
 * 480) and ends at 384, just above the shadow's middle at 392.
 */
function thing(data: string, tone: number): string {
  const [light, middle] = toneOf(tone);
  return svg(
    480,
    480,
    `<defs><radialGradient id="g" cx=".5" cy=".38" r=".75"><stop offset="0" stop-color="#fff"/>
<stop offset=".45" stop-color="${light}"/><stop offset="1" stop-color="${middle}"/></radialGradient>${SHADOW}</defs>
<rect width="480" height="480" fill="url(#g)"/><ellipse cx="240" cy="392" rx="150" ry="26" fill="url(#s)"/>
${image(data, 96, 96, 288)}`,
  );
}

/** An emoji's object on a table, in front of a wall with a round light. */
function room(data: string, tone: number): string {
  // The table must come after the lights: its edge rises to about 422 in the middle, and the
  // larger light reaches down to 450.
  const [light, middle, deep] = toneOf(tone);
  return svg(
    480,
    600,
    `<defs><linearGradient id="w" x2="0" y2="1"><stop offset="0" stop-color="${middle}"/>
<stop offset="1" stop-color="${light}"/></linearGradient><linearGradient id="t" x2="0" y2="1">
<stop offset="0" stop-color="${deep}" stop-opacity=".55"/><stop offset="1" stop-color="${deep}"/></linearGradient>${SHADOW}</defs>
<rect width="480" height="600" fill="url(#w)"/><circle cx="240" cy="250" r="200" fill="#fff" opacity=".35"/>
<circle cx="240" cy="250" r="150" fill="#fff" opacity=".4"/>
<path d="M0 440Q240 405 480 440V600H0Z" fill="url(#t)"/><ellipse cx="240" cy="446" rx="170" ry="26" fill="url(#s)"/>
${image(data, 80, 130, 320)}`,
  );
}

/**
 * The emoji ends exactly at the lower edge (40 + 280 = 320), so no shadow is needed.
 */
function face(data: string, tone: number): string {
  const [light, middle, deep] = toneOf(tone);
  return svg(
    320,
    320,
    `<defs><linearGradient id="g" x2=".6" y2="1"><stop offset="0" stop-color="${light}"/>
<stop offset=".5" stop-color="${middle}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs>
<rect width="320" height="320" fill="url(#g)"/>${image(data, 20, 40, 280)}`,
  );
}

const sticker = (data: string) => svg(256, 256, image(data, 0, 0, 256));

/**
 * A category's cover: landscape, and transparent to show the category's colour. Leaves room for the
 * name in the middle and for the Back button at the top left.
 */
function cover(data: string): string {
  // `x` and `y` are the middle of the emoji, but `image` wants its corner: 66, 190 with size 108
  // gives 12, 136. The rotation needs the middle again, or the emoji would move away from its
  // circles.
  const beside = (x: number, y: number, size: number, turn: number) =>
    `<circle cx="${x}" cy="${y}" r="${size * 1.1}" fill="#fff" opacity=".13"/>
<circle cx="${x}" cy="${y}" r="${size * 0.75}" fill="#fff" opacity=".13"/>
${image(data, x - size / 2, y - size / 2, size, `transform="rotate(${turn} ${x} ${y})"`)}`;
  return svg(640, 300, beside(66, 190, 108, -10) + beside(582, 106, 92, 12));
}

const KINDS: Record<string, (data: string, tone: number) => string> = {
  thing,
  room,
  face,
  sticker,
  cover,
};

export function drawScene(kind: string, codes: string, tone: number): string | undefined {
  const data = emojiData(codes);
  // Undefined both for an unknown emoji and for an unknown kind.
  return data && KINDS[kind]?.(data, tone);
}
