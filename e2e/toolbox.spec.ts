import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { cameraOn } from './camera.ts';
import { test as base, expect } from './fixture.ts';
import { goOffline } from './goOffline.ts';
import { signIn } from './signIn.ts';

/** Barcode of the headphones in front of the camera. */
const EAN = '3760000001076';

const test = base.extend({
  permissions: ['camera'],
  launchOptions: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from this pattern
    async ({}, use) => use(await cameraOn([{ text: EAN, format: 'EAN13' }])),
    { scope: 'worker' },
  ],
});

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const openToolbox = (page: Page) => page.getByRole('tab', { name: 'Toolbox' }).click();

test('the scanner finds a product in two taps, even offline', async ({ page, context, server }) => {
  const reader = page.waitForEvent('requestfinished', (request) => /zxing/.test(request.url()));
  await signIn(page, server);
  await openToolbox(page);
  await expectAccessible(page);
  await reader;
  await goOffline(page);
  await button(page, 'Product scanner').click();
  await expect(button(page, 'Sonelle Calm 2')).toBeVisible();
  await expectAccessible(page);

  await context.setOffline(false);
  await button(page, 'Sonelle Calm 2').click();
  await expect(page.getByRole('heading', { name: 'Sonelle Calm 2', level: 1 })).toBeVisible();
});

test('a scanned product can be compared with a similar one', async ({ page, server }) => {
  await signIn(page, server);
  await openToolbox(page);
  await button(page, 'Comparator').click();
  await button(page, 'Product scanner').click();
  await button(page, 'Sonelle Calm 2').click();
  await button(page, 'Sonelle Run').click();
  await expectAccessible(page);
  await button(page, 'Compare these products').click();

  await page.getByRole('tab', { name: 'Comfort' }).click();
  const row = page.getByRole('row', { name: 'Weight' });
  await expect(row.getByRole('cell')).toHaveText(['248 g', '26 g']);
  await expectAccessible(page);
});
