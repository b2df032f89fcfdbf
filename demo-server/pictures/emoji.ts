import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { packageFolder } from './packages.ts';

let files: Map<string, string> | undefined;

// Only some file names contain the code for "coloured emoji".
const bare = (codes: string) => codes.replaceAll('-fe0f', '');

function fileOf(codes: string): string | undefined {
  const folder = join(packageFolder('@lobehub/fluent-emoji-3d'), 'assets');
  files ??= new Map(
    readdirSync(folder).map((name) => [bare(name.replace('.webp', '')), join(folder, name)]),
  );
  return files.get(bare(codes));
}

/** An emoji's picture as a data URL, to embed it in an SVG. */
export function emojiData(codes: string): string | undefined {
  const file = fileOf(codes);
  return file && `data:image/webp;base64,${readFileSync(file).toString('base64')}`;
}
