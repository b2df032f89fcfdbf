import { fingerOn } from './finger.ts';
import { expect, test } from './fixture.ts';
import { becomeOlderSafari } from './olderSafari.ts';

test('the app opens', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading').first()).toBeVisible();
});

test('a member can sign in and read a document in an older Safari', async ({ page, server }) => {
  await becomeOlderSafari(page);
  const { tap, type } = fingerOn(page);
  await page.goto('/');
  await tap('Discover the app');
  await tap('Climb the ranking', 'tab');
  await tap('start!');
  await type('Your company access code', server.code);
  await tap('Continue');
  await type('Enter your email address or your employee id', server.email);
  await type('Enter your password', server.password);
  await tap('Log in');
  await tap('Lessons', 'tab');
  await tap('Headphones & speakers');
  await tap('The quiet home');
  await tap('Related documents', 'link');
  await tap('To keep in your pocket', 'link');
  const sheet = page.getByRole('img', { name: /Ask before you show/ });
  await expect(sheet).toBeVisible();
  // A document that fails to draw leaves the page white.
  const isDrawn = (canvas: HTMLCanvasElement) => {
    const all = canvas.getContext('2d')?.getImageData(0, 0, canvas.width, canvas.height).data;
    return all?.some((shade, at) => at % 4 === 0 && shade < 50 && all[at + 3] === 255);
  };
  await expect.poll(() => sheet.evaluate(isDrawn)).toBe(true);
});
