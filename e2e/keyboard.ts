import type { Page } from '@playwright/test';

/**
 * Emulates a phone's keyboard, which covers the bottom of the page without resizing it. Call this
 * before the page loads. The returned function opens the keyboard with a height in pixels.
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
