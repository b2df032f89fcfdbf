import type { Browser } from '@playwright/test';
import { signIn } from '../e2e/signIn.ts';
import { startDemo } from '../scripts/demoServer.ts';
import { phone } from './starts.ts';

const FRAME = 1000 / 60;

/** When the page drew each of its frames, until it is told to stop. */
async function frameTimes() {
  const times: number[] = [];
  let isScrolling = true;
  const note = (time: number) => {
    times.push(time);
    if (isScrolling) requestAnimationFrame(note);
  };
  requestAnimationFrame(note);
  await new Promise<void>((resolve) => {
    window.addEventListener('bench:end', () => resolve(), { once: true });
  });
  isScrolling = false;
  return times;
}

/** Scrolls down a Home of thirty blocks and three hundred lessons; gives the frames it missed. */
export async function scrollOf(browser: Browser, web: string): Promise<number> {
  const demo = await startDemo({ web, lessons: 300 });
  const context = await browser.newContext({ ...phone, baseURL: demo.url });
  const page = await context.newPage();
  await fetch(`${demo.url}/__control/settings`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ feed_blocks: 30 }),
  });
  await signIn(page, demo);
  await page.waitForTimeout(2000);
  const noted = page.evaluate(frameTimes);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 600,
    yDistance: -6000,
    speed: 1600,
  });
  await page.evaluate(() => window.dispatchEvent(new Event('bench:end')));
  const times = await noted;
  const gaps = times.slice(1).map((time, index) => time - (times[index] ?? time));
  await context.close();
  demo.stop();
  return gaps.reduce((sum, gap) => sum + Math.max(0, Math.round(gap / FRAME) - 1), 0);
}
