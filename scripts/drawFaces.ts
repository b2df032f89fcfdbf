/**
 * Draws the photos of the demo companies' members. Run `npx node scripts/drawFaces.ts` after changing
 * who they are.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { drawScene } from '../demo-server/pictures/scenes.ts';
import { createWorld } from '../demo-server/world/createWorld.ts';
import { needBrowser } from './browser.ts';
import { toWebp } from './webp.ts';

const SIZE = 320;
const folder = join(import.meta.dirname, '../demo-server/pictures/face');

const people = createWorld({}).companies.flatMap(({ members }) => members);
const names = new Set(
  people.flatMap(({ picture }) => picture?.match(/face\/(.+)\.webp/)?.[1] ?? []),
);

rmSync(folder, { recursive: true, force: true });
mkdirSync(folder);
const browser = await chromium.launch({ executablePath: await needBrowser() });
const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } });
for (const name of names) {
  const [, codes = '', tone] = name.match(/(.+)-(\d+)$/) ?? [];
  const drawing = drawScene('face', codes, Number(tone));
  if (!drawing) throw new Error(`There is no face ${name}`);
  await page.setContent(
    `<style>body { margin: 0 } svg { display: block; height: 100vh }</style>${drawing}`,
  );
  writeFileSync(join(folder, `${name}.webp`), await toWebp(page, await page.screenshot()));
}
await browser.close();
