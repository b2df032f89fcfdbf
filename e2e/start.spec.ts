import { expect, test } from './fixture.ts';

test('the app opens', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading').first()).toBeVisible();
});
