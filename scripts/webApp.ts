import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { glob, mkdir, readdir, readFile, rename, rm, stat, utimes } from 'node:fs/promises';
import { join } from 'node:path';
import { cache, type Outcome, root, run, UserError } from './run.ts';

const sources = [
  'src/**/*.*',
  'public/**/*.*',
  'scripts/release.ts',
  'index.ts',
  'app.json',
  '{babel,metro}.config.js',
  'package-lock.json',
];

async function fingerprint() {
  const files: string[] = [];
  for await (const file of glob(sources, { cwd: root })) {
    if (!/\.test\.tsx?$/.test(file)) files.push(file);
  }
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const hash = createHash('sha1').update(JSON.stringify(settings.sort()));
  for (const file of files.sort()) {
    const path = join(root, file);
    if ((await stat(path)).isFile()) hash.update(file).update(await readFile(path));
  }
  return hash.digest('hex').slice(0, 12);
}

/** Keeps old builds for a day: open pages may still load screens from them. */
async function forgetOldBuilds(builds: string) {
  const dayAgo = Date.now() - 24 * 3600 * 1000;
  for (const name of await readdir(builds)) {
    const folder = join(builds, name);
    if ((await stat(folder)).mtimeMs < dayAgo) await rm(folder, { recursive: true, force: true });
  }
}

/** Returns the folder of a build. Builds only if the sources have changed since the last one. */
export async function cachedBuild(
  name: string,
  build: (folder: string) => Promise<Outcome>,
  onBuild = () => {},
): Promise<string> {
  const builds = join(cache, name);
  const folder = join(builds, await fingerprint());
  if (existsSync(folder)) {
    await utimes(folder, new Date(), new Date());
    return folder;
  }
  onBuild();
  const draft = `${folder}.${process.pid}`;
  await mkdir(draft, { recursive: true });
  const { ok, output } = await build(draft);
  if (!ok) {
    await rm(draft, { recursive: true, force: true });
    throw new UserError(
      `${output.trim()}\n\nThe app couldn't be built. Fix the error above, then run the command again.`,
    );
  }
  // Another run may have finished the same build in the meantime.
  await rename(draft, folder).catch(() => rm(draft, { recursive: true, force: true }));
  await forgetOldBuilds(builds);
  return folder;
}

export const webApp = (onBuild?: () => void) =>
  cachedBuild(
    'web',
    async (folder) => {
      const exported = await run(['expo', 'export', '--platform', 'web', '--output-dir', folder], {
        // Empty: the app uses the server that it was loaded from.
        env: { NODE_ENV: 'production', EXPO_PUBLIC_API_BASE_URL: '' },
      });
      return exported.ok ? run(['node', 'scripts/release.ts', folder]) : exported;
    },
    onBuild,
  );
