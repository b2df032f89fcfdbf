/**
 * Converts the drawings into the pictures that the app loads, as phones don't support SVG filters.
 * Run `npx node scripts/drawPictures.ts` after a change in src/assets/drawings. A drawing's `width` is
 * that of the picture, in pixels.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { needBrowser } from './browser.ts';
import { toWebp } from './webp.ts';

const assets = join(import.meta.dirname, '../src/assets');
const fonts = join(import.meta.dirname, '../node_modules/@expo-google-fonts/manrope');
const emojis = join(import.meta.dirname, '../node_modules/@lobehub/fluent-emoji-3d/assets');
const [, style = ''] =
  readFileSync(join(assets, 'drawings/style.svg'), 'utf8').match(/(<defs>.*<\/defs>)/s) ?? [];

/** The drawing at `path`, with the shared definitions and all its pictures embedded. */
function whole(path: string): string {
  return readFileSync(path, 'utf8')
    .replace(/(<svg[^>]*>)/, (start) => start + style)
    .replace(/href="([^"#]+\.svg)"/g, (_, other) => {
      const drawing = Buffer.from(whole(join(dirname(path), other))).toString('base64');
      return `href="data:image/svg+xml;base64,${drawing}"`;
    })
    .replace(/href="emoji:([^"]+)"/g, (_, code) => {
      const emoji = readFileSync(join(emojis, `${code}.webp`)).toString('base64');
      return `href="data:image/webp;base64,${emoji}"`;
    });
}

function fontFace(weight: number, file: string): string {
  const data = readFileSync(join(fonts, file)).toString('base64');
  return `@font-face{font-family:Manrope;font-weight:${weight};src:url(data:font/ttf;base64,${data})}`;
}

async function draw(page: Page, path: string): Promise<Buffer> {
  await page.setContent(`<style>
    ${fontFace(500, '500Medium/Manrope_500Medium.ttf')}
    ${fontFace(800, '800ExtraBold/Manrope_800ExtraBold.ttf')}
    body { margin: 0 } body > svg { display: block }</style>${whole(path)}`);
  await page.evaluate(() => document.fonts.ready);
  return page.locator('body > svg').screenshot({ omitBackground: true });
}

const drawingsIn = (folder: string) =>
  readdirSync(join(assets, folder))
    .filter((file) => file.endsWith('.svg') && file !== 'style.svg')
    .map((file) => ({ path: join(assets, folder, file), name: file.slice(0, -4) }));

const browser = await chromium.launch({ executablePath: await needBrowser() });
const page = await browser.newPage({ viewport: { width: 1300, height: 1600 } });
for (const { path, name } of drawingsIn('drawings')) {
  writeFileSync(
    join(assets, 'pictures', `${name}.webp`),
    await toWebp(page, await draw(page, path)),
  );
}
for (const { path, name } of drawingsIn('drawings/app')) {
  writeFileSync(join(assets, 'app', `${name}.png`), await draw(page, path));
}
await browser.close();
