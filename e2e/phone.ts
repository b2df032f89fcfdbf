import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Page, test } from '@playwright/test';
import { openDisk } from '../phone/device.ts';
import type { Phone } from '../phone/messages.ts';
import type { System } from '../scripts/phoneApp.ts';

/** The phone whose bundle the tests play on, instead of the web app. */
export const system = process.env.PHONE as System | undefined;

/** What the page that plays the phone offers, see `phone/screen/start.ts`. */
declare global {
  interface Window {
    goBack: () => void;
    setOffline: (isOffline: boolean) => void;
    settle?: () => Promise<void>;
    leave?: () => Promise<void>;
  }
}

/** Skips a test that needs a browser; fails one tagged `@phones`. */
function skip(): never {
  test.skip(!test.info().tags.includes('@phones'), 'only browsers have this');
  throw new Error('This test needs what only browsers have');
}

/** Code and media, which phones have with them or load by themselves. */
const WEB_FILE = /\.\w+$|\/media\//;

/** What a phone knows nothing of. A test that uses it is skipped. */
function takeBrowserAway(page: Page) {
  const context = page.context();
  const { route } = page;
  page.route = (...args) => (WEB_FILE.test(String(args[0])) ? skip() : route.apply(page, args));
  const parts: [holder: object, names: string[]][] = [
    [
      page,
      ['clock', 'frameLocator', 'goForward', 'locator', 'mouse', 'request', 'url', 'waitForEvent'],
    ],
    [context, ['newCDPSession', 'newPage']],
  ];
  for (const [holder, names] of parts) {
    for (const name of names) Object.defineProperty(holder, name, { get: skip });
  }
}

/** Makes the page of a test the screen of a phone. Returns the way to throw the phone away. */
export async function becomePhone(page: Page, phone: Omit<Phone, 'link'>) {
  const folder = mkdtempSync(join(tmpdir(), 'phone-'));
  await page.exposeFunction('disk', openDisk(folder));
  await page.addInitScript((own) => void Object.assign(window, { phone: own }), phone);
  // The app draws in a thread of its own. No finger is as quick as a test, which would touch the page
  // that is about to go.
  await page.addLocatorHandler(page.locator('body'), () => page.evaluate(() => window.settle?.()), {
    noWaitAfter: true,
  });
  const { goto, reload } = page;
  // Phones notify an app before they end it.
  const leave = () => page.evaluate(() => window.leave?.());
  Object.assign(page, {
    goto: async (...args: Parameters<typeof goto>) => {
      await leave();
      return goto.apply(page, args);
    },
    reload: async (...args: Parameters<typeof reload>) => {
      await leave();
      return reload.apply(page, args);
    },
    goBack: () => page.evaluate(() => window.goBack()),
  });
  Object.assign(page.context(), {
    setOffline: (isOffline: boolean) => page.evaluate((is) => window.setOffline(is), isOffline),
  });
  if (process.env.LOUD) page.on('console', (message) => console.log(message.text()));
  takeBrowserAway(page);
  return () => rmSync(folder, { recursive: true });
}
