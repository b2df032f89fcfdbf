import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';

function above(folder: string): string[] {
  const parent = dirname(folder);
  return parent === folder ? [folder] : [folder, ...above(parent)];
}

/**
 * Finds a path of this project by searching upwards. Node, Jest and Playwright compile this file to
 * different kinds of modules, and no way to get its folder works in all three.
 */
export function projectPath(path: string): string {
  const starts = [process.cwd(), dirname(process.argv[1] ?? process.cwd())];
  const places = starts.flatMap(above).map((folder) => join(folder, path));
  const found = places.find((place) => existsSync(place));
  if (!found) throw new Error(`${path} is missing: run npm install`);
  return found;
}

export const packageFolder = (name: string) => projectPath(join('node_modules', name));
