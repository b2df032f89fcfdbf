import type { Page } from '@playwright/test';
import { missedFrames } from './scroll.ts';

/** Frames dropped while scrolling through one of fourteen categories. */
export async function scrollLessons(page: Page): Promise<number> {
  await page.getByRole('tab', { name: 'Lessons' }).click();
  await page.getByRole('button', { name: 'Headphones & speakers' }).click();
  await page.getByRole('tab', { name: 'Lessons to do' }).waitFor();
  await page.waitForTimeout(2000);
  return missedFrames(page);
}

/** The longest time from a key press to the letter on the screen, in ms. */
async function slowestLetter(word: string, page: Page): Promise<number> {
  await page.evaluate(() => {
    window.letters = [];
    const note = (list: PerformanceObserverEntryList) => {
      const typed = list.getEntries().filter(({ name }) => name === 'keydown');
      window.letters?.push(...typed.map(({ duration }) => duration));
    };
    const fromOneFrame = { type: 'event', durationThreshold: 16 };
    new PerformanceObserver(note).observe(fromOneFrame as PerformanceObserverInit);
  });
  await page.keyboard.type(word, { delay: 250 });
  await page.waitForTimeout(500);
  return page.evaluate(() => Math.max(0, ...(window.letters ?? [])));
}

declare global {
  interface Window {
    letters?: number[];
  }
}

/** Searches offline, so that the device itself goes through the whole catalogue. */
export async function searchLessons(page: Page): Promise<number> {
  await page.getByRole('tab', { name: 'Lessons' }).click();
  await page.getByRole('button', { name: 'Look for a product' }).click();
  await page.getByRole('textbox').waitFor();
  await page.context().setOffline(true);
  await page.keyboard.type('so');
  await page.getByRole('button', { name: 'Sonelle' }).first().waitFor();
  return slowestLetter('nelle', page);
}
