import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';

function above(folder: string): string[] {
  const parent = dirname(folder);
  return parent === folder ? [folder] : [folder, ...above(parent)];
}

/**
 * Where an installed package lies. Found by looking upwards, because Node, Jest and Playwright
 * each compile this file to another kind of module, and none of their ways works in all three.
 */
export function packageFolder(name: string): string {
  const starts = [process.cwd(), dirname(process.argv[1] ?? process.cwd())];
  const places = starts.flatMap(above).map((folder) => join(folder, 'node_modules', name));
  const found = places.find((place) => existsSync(place));
  if (!found) throw new Error(`The package ${name} is not installed: run npm install`);
  return found;
}
