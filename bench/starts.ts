import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser, Page } from '@playwright/test';

export const phone = { viewport: { width: 390, height: 844 }, locale: 'en-GB' };

/** A phone's processor is some four times slower than a computer's. */
export async function slowDown(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return devTools;
}

/** A shop's Wi-Fi, slow enough for the order of the requests to matter. */
const SHOP_WIFI = {
  offline: false,
  latency: 165,
  downloadThroughput: 1_000_000,
  uploadThroughput: 1_000_000,
};

const MARK = 'there';

function markWhenThere([selector, mark]: readonly [string, string]) {
  const observer = new MutationObserver(() => {
    if (!document.querySelector(selector)) return;
    observer.disconnect();
    performance.mark(mark);
  });
  observer.observe(document, { childList: true, subtree: true });
}

/** `ts` and `dur` are in microseconds, on one clock for the whole trace. */
type TraceEvent = {
  name: string;
  ph: string;
  tid: number;
  ts: number;
  dur?: number;
  args: { data?: { startTime?: number } };
};

const categories = [
  'blink.user_timing',
  'devtools.timeline',
  'disabled-by-default-devtools.timeline',
];

/**
 * Milliseconds from the start of the page until the frame that shows the marked element. React may
 * go on drawing before that frame comes, and long after it, so only the browser's own trace can
 * tell.
 */
async function shownAt(browser: Browser, page: Page, url: string) {
  await browser.startTracing(page, { categories });
  await page.goto(url);
  await page.waitForFunction((mark) => performance.getEntriesByName(mark).length > 0, MARK);
  await page.evaluate(() => new Promise((done) => requestAnimationFrame(() => setTimeout(done))));
  const trace = await browser.stopTracing();
  const events: TraceEvent[] = JSON.parse(trace.toString()).traceEvents;
  const there = events.find(({ name }) => name === MARK);
  const frames = events.filter(
    ({ name, ph, tid, ts }) =>
      name === 'Commit' && ph === 'X' && there && tid === there.tid && ts > there.ts,
  );
  const first = frames.sort((a, b) => a.ts - b.ts)[0];
  if (!there || !first) throw new Error("The trace doesn't show when the element appeared");
  return (there.args.data?.startTime ?? 0) + (first.ts + (first.dur ?? 0) - there.ts) / 1000;
}

interface FirstVisit {
  url: string;
  selector: string;
  isOnWifi?: boolean;
}

/** Opens the app on a device that has never seen it. */
export async function firstVisit(browser: Browser, { url, selector, isOnWifi }: FirstVisit) {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  const devTools = await slowDown(page);
  if (isOnWifi) await devTools.send('Network.emulateNetworkConditions', SHOP_WIFI);
  await page.addInitScript(markWhenThere, [selector, MARK] as const);
  const time = await shownAt(browser, page, url);
  const scripts = await page.evaluate(
    (until) =>
      performance
        .getEntriesByType('resource')
        .filter(({ name, startTime }) => name.endsWith('.js') && startTime < until)
        .map(({ name }) => new URL(name).pathname),
    time,
  );
  await context.close();
  return { time, scripts };
}

/** Returns a function that measures a start with cached files and saved data. */
export async function reopening(browser: Browser, page: Page, url: string, selector: string) {
  await slowDown(page);
  await page.addInitScript(markWhenThere, [selector, MARK] as const);
  return async () => {
    // Let the previous page finish drawing, or it slows down this start.
    await page.waitForTimeout(1000);
    return shownAt(browser, page, url);
  };
}

export async function compressedKb(folder: string, scripts: string[]) {
  const files = await Promise.all(scripts.map((script) => readFile(join(folder, script))));
  return files.reduce((sum, file) => sum + gzipSync(file).length, 0) / 1000;
}
