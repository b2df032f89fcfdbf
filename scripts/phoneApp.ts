import { cp, glob, rename } from 'node:fs/promises';
import { join } from 'node:path';
import { root, run, UserError } from './run.ts';
import { cachedBuild } from './webApp.ts';

export type System = 'android' | 'ios';

/** Exports a phone's bundle as JavaScript instead of bytecode. */
async function exportBundle(system: System, folder: string) {
  const options = ['--no-bytecode', '--no-minify', '--output-dir', folder];
  const outcome = await run(['expo', 'export', '--platform', system, ...options], {
    env: { NODE_ENV: 'production' },
  });
  for await (const script of glob(`_expo/static/js/${system}/*.js`, { cwd: folder })) {
    await rename(join(folder, script), join(folder, 'app.bundle'));
  }
  return outcome;
}

/** The folder of a phone's bundle and the page that simulates the phone, see `phone/`. */
export async function phoneApp(system: System, onBuild?: () => void): Promise<string> {
  const folder = await cachedBuild(system, (draft) => exportBundle(system, draft), onBuild);
  const { ok, output } = await run([
    'tsc',
    '--project',
    'phone',
    '--outDir',
    join(folder, 'phone'),
  ]);
  if (!ok) throw new UserError(output);
  for (const file of ['index.html', 'screen.css']) {
    await cp(join(root, 'phone/screen', file), join(folder, file));
  }
  return folder;
}
