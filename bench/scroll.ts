import type { Page } from '@playwright/test';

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

/** Scrolls down what the page shows; gives the frames that it missed. */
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

/** Down a ranking whose pages come meanwhile. */
export async function scrollRanking(page: Page): Promise<number> {
  await page.getByRole('tab', { name: 'Ranking' }).click();
  await page.getByText('# 10', { exact: true }).waitFor();
  await page.waitForTimeout(2000);
  return missedFrames(page);
}
