import type { Page } from '@playwright/test';

const FRAME = 1000 / 60;

/** Runs in the page and collects the time of each frame, until the event `bench:end`. */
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

/** Scrolls down the page and counts the dropped frames. */
export async function missedFrames(page: Page): Promise<number> {
  const noted = page.evaluate(frameTimes);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 600,
    yDistance: -6000,
    speed: 1600,
  });
  await page.evaluate(() => window.dispatchEvent(new Event('bench:end')));
  const times = await noted;
  const gaps = times.slice(1).map((time, index) => time - (times[index] ?? time));
  return gaps.reduce((sum, gap) => sum + Math.max(0, Math.round(gap / FRAME) - 1), 0);
}

/** Frames dropped while scrolling down a ranking that loads more pages. */
export async function scrollRanking(page: Page): Promise<number> {
  await page.getByRole('tab', { name: 'Ranking' }).click();
  await page.getByText('# 10', { exact: true }).waitFor();
  await page.waitForTimeout(2000);
  return missedFrames(page);
}
