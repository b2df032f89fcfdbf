import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('Back closes a dialog before it leaves the page, but not a required update', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await button(page, /^Profile/).click();
  await button(page, 'Account settings').click();
  const languages = page.getByRole('dialog', { name: 'Select a language' });
  await button(page, /^Select a language/).click();
  await languages.getByRole('button', { name: 'Close' }).click();
  await expect(languages).toBeHidden();
  await button(page, /^Select a language/).click();
  await expect(languages).toBeVisible();

  const update = page.getByRole('dialog', { name: 'Update' });
  async function requireUpdate(isRequired: boolean) {
    await server.change({ update_required: isRequired });
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await expect(update).toBeVisible({ visible: isRequired });
  }
  await requireUpdate(true);
  await page.goBack();
  await expect.poll(() => page.url()).toBe(`${server.url}/?2`);
  await expect(update).toBeVisible();
  await requireUpdate(false);
  await expect(languages).toBeVisible();

  await page.goBack();
  await expect(languages).toBeHidden();
  await expect(button(page, 'Save the changes')).toBeVisible();
  expect(page.url()).toBe(`${server.url}/?2`);
  // A dialog closed with its own button leaves no history entry.
  await page.goBack();
  await expect(button(page, 'Account settings')).toBeVisible();
  expect(page.url()).toBe(`${server.url}/?1`);
});

test.describe('on Android', () => {
  test.use({ userAgent: 'Mozilla/5.0 (Linux; Android 10; K) Chrome/140.0.0.0 Mobile' });

  test('Back closes a dialog over the first page', async ({ page, server }) => {
    await signIn(page, server);
    await server.change({ daily_question: true });
    // As on a normal start, the history entry before Home isn't the app's.
    await page.goto('/__control/log');
    await page.goto('/');
    const question = page.getByRole('dialog', { name: 'Question of the day' });
    await expect(question).toBeVisible();
    // Escape closes a `CloseWatcher`, as Back does on Android.
    await page.keyboard.down('Escape');
    await expect(question).toBeHidden();
    await expect(page.getByRole('tab')).toHaveCount(5);
  });
});
