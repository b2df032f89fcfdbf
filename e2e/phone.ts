import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Page, test } from '@playwright/test';
import { openDisk } from '../phone/device.ts';
import type { Phone } from '../phone/messages.ts';
import type { System } from '../scripts/phoneApp.ts';

/** The phone whose bundle is tested. Undefined: the web app. */
export const testedPhone = process.env.PHONE as System | undefined;

/** Functions of the page that simulates the phone, see `phone/screen/start.ts`. */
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

/** Code and media, which a phone doesn't load through the page. */
const WEB_FILE = /\.\w+$|\/media\//;

/** Skips tests that use features only browsers have. */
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

/** Turns the page into a phone's screen. Returns a function that deletes the phone's data. */
export async function becomePhone(page: Page, phone: Omit<Phone, 'link'>) {
  const folder = mkdtempSync(join(tmpdir(), 'phone-'));
  await page.exposeFunction('disk', openDisk(folder));
  await page.addInitScript((own) => void Object.assign(window, { phone: own }), phone);
  // The app runs in a worker. Let it draw first, or the test taps a page that is about to close.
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
