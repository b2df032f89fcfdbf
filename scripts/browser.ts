import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run, UserError } from './run.ts';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const places = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  join(process.env.PROGRAMFILES ?? '', 'Google/Chrome/Application/chrome.exe'),
];

function canRun(file: string) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** Chrome or Chromium from CHROME_PATH, the PATH or its usual folder. */
export function findBrowser(): string | undefined {
  if (process.env.CHROME_PATH) return process.env.CHROME_PATH;
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  const onPath = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [...onPath, ...places].find(canRun);
}

const advice =
  'This needs Chrome or Chromium. Install one, or set CHROME_PATH to its path, then run the command again.';

/** Finds a browser. As root on Debian or Ubuntu, it installs Chromium if there is none. */
export async function needBrowser(): Promise<string> {
  const found = findBrowser();
  if (found) return found;
  if (process.getuid?.() !== 0) throw new UserError(advice);
  const env = { DEBIAN_FRONTEND: 'noninteractive' };
  await run(['apt-get', 'update', '-qq'], { env });
  const install = ['apt-get', 'install', '-y', '-qq', '--no-install-recommends', 'chromium'];
  const { output } = await run(install, { env });
  const installed = findBrowser();
  if (!installed) throw new UserError(`${output.trim()}\n\n${advice}`);
  return installed;
}
