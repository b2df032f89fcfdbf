/**
 * Writes the list of files into an exported web app, for the worker in `public/offline.js`.
 *
 * `npx node scripts/release.ts FOLDER`
 */
import { createHash } from 'node:crypto';
import { glob, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

const [, , folder = 'dist'] = process.argv;

/** Country flags, which aren't downloaded in advance: they are a third of all data. */
const FLAG = /1f1[ef]\w-1f1[ef]\w\./;

const hash = (content: string | Buffer) => createHash('sha256').update(content).digest('base64');

const names: string[] = [];
for await (const name of glob('{_expo,assets}/**/*.*', { cwd: folder })) {
  if (!FLAG.test(name)) names.push(name.replaceAll('\\', '/'));
}
const files = await Promise.all(
  names
    .sort()
    .map(async (name) => [`/${name}`, `sha256-${hash(await readFile(join(folder, name)))}`]),
);

/** Replaces a text in a file of the exported app, such as a placeholder. */
async function write(name: string, from: string, to: string) {
  const path = join(folder, name);
  const text = await readFile(path, 'utf8');
  if (!text.includes(from)) throw new Error(`${path} has no ${from}`);
  await writeFile(path, text.replace(from, to));
}

// Load the fonts of the first page along with its script: text is invisible without them.
const fonts = names
  .filter((name) => /(manrope-latin-wght|montserrat-latin-900)/.test(name))
  .map((name) => `<link rel="preload" as="font" crossorigin href="/${name}" />`);
await write('index.html', '</head>', `${fonts.join('')}</head>`);

const page = await readFile(join(folder, 'index.html'), 'utf8');
const release = hash(page + JSON.stringify(files));
await write('index.html', '<html ', `<html data-release="${release}" `);
await write('offline.js', "RELEASE = ''", `RELEASE = '${release}'`);
await write('offline.js', 'FILES = {}', `FILES = ${JSON.stringify(Object.fromEntries(files))}`);
