import type { Page } from '@playwright/test';

/**
 * Gives the page, before it loads, a keyboard as phones have it: the page keeps its height, and the
 * keyboard lies over its foot. The function that it gives opens it, so many pixels high.
 */
export async function emulateKeyboard(page: Page) {
  await page.addInitScript(() => {
    const viewport = Object.assign(new EventTarget(), { height: innerHeight, scale: 1 });
    Object.defineProperty(window, 'visualViewport', { value: viewport });
  });
  return (height: number) =>
    page.evaluate((covered) => {
      Object.assign(window.visualViewport ?? {}, { height: innerHeight - covered });
      window.visualViewport?.dispatchEvent(new Event('resize'));
    }, height);
}
