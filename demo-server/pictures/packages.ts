import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';

function above(folder: string): string[] {
  const parent = dirname(folder);
  return parent === folder ? [folder] : [folder, ...above(parent)];
}

/**
 * A path of this project, found by looking upwards: Node, Jest and Playwright each compile this file
 * to another kind of module, and none of their ways to name its folder works in all three.
 */
export function projectPath(path: string): string {
  const starts = [process.cwd(), dirname(process.argv[1] ?? process.cwd())];
  const places = starts.flatMap(above).map((folder) => join(folder, path));
  const found = places.find((place) => existsSync(place));
  if (!found) throw new Error(`${path} is missing: run npm install`);
  return found;
}

export const packageFolder = (name: string) => projectPath(join('node_modules', name));
