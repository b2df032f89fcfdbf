/*
 * Builds the SVG text that the drawing functions share: the frame, embedded pictures, the font and
 * lines of text. `inner` and `more` are markup and go in unchanged; only `words` escapes its text.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { packageFolder } from './packages.ts';

export const svg = (width: number, height: number, inner: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${inner}</svg>`;

export const image = (data: string, x: number, y: number, size: number, more = '') =>
  `<image href="${data}" x="${x}" y="${y}" width="${size}" height="${size}" ${more}/>`;

/**
 * "&" must come first: otherwise "<" would become "&lt;" and then "&amp;lt;".
 */
export const escaped = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('"', '&quot;');

/**
 * Filled by the first call of `lettering`, so the font is read from disk only once.
 */
let font: string | undefined;

/** Embeds the font, because an SVG picture can't load one. */
export function lettering(): string {
  const file = 'files/manrope-latin-wght-normal.woff2';
  font ??= readFileSync(join(packageFolder('@fontsource-variable/manrope'), file)).toString(
    'base64',
  );
  return `<style>@font-face{font-family:M;font-weight:200 800;src:url(data:font/woff2;base64,${font})}
text{font-family:M,Manrope,system-ui,sans-serif;font-weight:800}</style>`;
}

export const words = (text: string, x: number, y: number, size: number, more: string) =>
  `<text x="${x}" y="${y}" font-size="${size}" ${more}>${escaped(text)}</text>`;
