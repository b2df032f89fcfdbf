import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { becomeOlderSafari } from './olderSafari.ts';

test('the app opens', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading').first()).toBeVisible();
});

const tap = (page: Page, name: string, role: 'button' | 'link' | 'tab' = 'button') =>
  page.getByRole(role, { name }).tap();

/** Key by key: a field may lose what a finger types, and keep what is filled in at once. */
async function type(page: Page, label: string, text: string) {
  await page.getByLabel(label).tap();
  await page.keyboard.type(text);
}

test('an older Safari leads from the first start to a document', async ({ page, server }) => {
  await becomeOlderSafari(page);
  await page.goto('/');
  await tap(page, 'Discover the app');
  await tap(page, 'Climb the ranking', 'tab');
  await tap(page, 'start!');
  await type(page, 'Your company access code', server.code);
  await tap(page, 'Continue');
  await type(page, 'Enter your email address or your employee id', server.email);
  await type(page, 'Enter your password', server.password);
  await tap(page, 'Log in');
  await tap(page, 'Lessons', 'tab');
  await tap(page, 'Headphones & speakers');
  await tap(page, 'The quiet home');
  await tap(page, 'Related documents', 'link');
  await tap(page, 'To keep in your pocket', 'link');
  const sheet = page.getByRole('img', { name: /Ask before you show/ });
  await expect(sheet).toBeVisible();
  // What can't be drawn leaves it white.
  const isDrawn = (canvas: HTMLCanvasElement) => {
    const all = canvas.getContext('2d')?.getImageData(0, 0, canvas.width, canvas.height).data;
    return all?.some((shade, at) => at % 4 === 0 && shade < 50 && all[at + 3] === 255);
  };
  await expect.poll(() => sheet.evaluate(isDrawn)).toBe(true);
});
