import { expect, type Page } from '@playwright/test';

/** Taps, and types key by key: a field may lose what a finger types, and keep what is filled in at once. */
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
