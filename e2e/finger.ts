import { expect, type Page } from '@playwright/test';

/** Taps, and types key by key: `fill` would hide a field that loses letters. */
export const fingerOn = (page: Page) => ({
  tap: (name: string, role: 'button' | 'link' | 'radio' | 'tab' = 'button') =>
    page.getByRole(role, { name }).tap(),
  async type(label: string, text: string) {
    const field = page.getByLabel(label, { exact: true });
    await field.tap();
    await page.keyboard.type(text, { delay: 40 });
    await expect(field).toHaveValue(text);
  },
});
