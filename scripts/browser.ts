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

/** Chromium or Chrome as CHROME_PATH names it, else from PATH or its usual place. */
export function findBrowser(): string | undefined {
  if (process.env.CHROME_PATH) return process.env.CHROME_PATH;
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  const onPath = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [...onPath, ...places].find(canRun);
}

const advice =
  'The browser tests need Chromium or Chrome: install one, or name it in CHROME_PATH, then run the command again.';

/** The browser for the tests; on Debian and its kin it is installed when the user may do that. */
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
