import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser, Page } from '@playwright/test';

export const phone = { viewport: { width: 390, height: 844 }, locale: 'en-GB' };

declare global {
  interface Window {
    /** Milliseconds from the start of the page until the awaited element was painted. */
    seenAt?: number;
  }
}

/** A phone's processor is some four times slower than a computer's. */
async function slowDown(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

function watchFor(selector: string) {
  const look = () => {
    const isThere = document.querySelector(selector);
    // Two frames later it stands on the screen.
    if (isThere) requestAnimationFrame(() => setTimeout(note));
    else requestAnimationFrame(look);
  };
  const note = () => {
    window.seenAt = performance.now();
  };
  look();
}

async function seenAt(page: Page) {
  const time = await page.waitForFunction(() => window.seenAt, null, { polling: 50 });
  return (await time.jsonValue()) as number;
}

/** Opens the app on a device that has never seen it. */
export async function firstStart(browser: Browser, url: string, selector: string) {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  await slowDown(page);
  await page.addInitScript(watchFor, selector);
  await page.goto(url);
  const time = await seenAt(page);
  const scripts = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime < (window.seenAt ?? 0))
      .map(({ name }) => new URL(name).pathname),
  );
  await context.close();
  return { time, scripts };
}

/** Opens the app again and again on a device that keeps its files and what it saved. */
export async function reopening(page: Page, url: string, selector: string) {
  await slowDown(page);
  await page.addInitScript(watchFor, selector);
  return async () => {
    // The former page is still drawing, and would take its time from the next one.
    await page.waitForTimeout(1000);
    await page.goto(url);
    return seenAt(page);
  };
}

export async function compressedKb(folder: string, scripts: string[]) {
  const files = await Promise.all(scripts.map((script) => readFile(join(folder, script))));
  return files.reduce((sum, file) => sum + gzipSync(file).length, 0) / 1000;
}
