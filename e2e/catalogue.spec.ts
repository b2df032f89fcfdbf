import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { goOffline } from './goOffline.ts';
import { signIn } from './signIn.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

const openCatalogue = (page: Page) => page.getByRole('tab', { name: 'Lessons' }).click();

test('Back from a lesson returns to the same position in the list', async ({ page, server }) => {
  await signIn(page, server);
  await openCatalogue(page);
  await expect(button(page, 'Computers')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Computers').click();
  await expect(button(page, 'Oktiv Air 14')).toBeVisible();
  await expectAccessible(page);

  const last = button(page, 'USB-C cable');
  await last.scrollIntoViewIfNeeded();
  const place = await last.boundingBox();
  await last.click();
  await expect(page.getByRole('heading', { name: 'USB-C cable', level: 1 })).toBeVisible();
  await page.goBack();
  await expect(last).toBeInViewport();
  expect(await last.boundingBox()).toEqual(place);
});

test('a search finds products by brand, and opens them', { tag: '@phones' }, async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await openCatalogue(page);
  await button(page, 'Look for a product').click();
  await expect(page.getByRole('textbox')).toBeFocused();
  await page.keyboard.type('sonelle cal');
  await expect(button(page, 'Sonelle Calm Buds')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Sonelle Calm 2').click();
  await expect(page.getByRole('heading', { name: 'Sonelle Calm 2', level: 1 })).toBeVisible();
});

test('the catalogue works offline', async ({ page, server }) => {
  await signIn(page, server);
  await openCatalogue(page);
  await button(page, 'Computers').click();
  await expect(button(page, 'The home office')).toBeVisible();

  await goOffline(page);
  await page.reload();
  await openCatalogue(page);
  await button(page, 'Computers').click();
  await expect(button(page, 'The home office')).toBeVisible();
  await button(page, 'Oktiv Air 14').click();
  await expect(page.getByRole('heading', { name: 'Oktiv Air 14', level: 1 })).toBeVisible();

  // Offline, pages that were never opened work too: a text with a list, and one of the app's
  // pictures.
  const backToTabs = async () => {
    for (const _ of ['the page', 'its list']) await page.goBack();
  };
  await backToTabs();
  await button(page, 'Headphones & speakers').click();
  await button(page, 'The quiet home').click();
  await expect(page.getByText('calmer', { exact: true })).toBeVisible();
  await backToTabs();
  await button(page, 'Balcony & garden').click();
  await expect(page.getByText('No lessons in this category')).toBeVisible();
  const shown = page.locator('img').filter({ visible: true }).last();
  await expect
    .poll(() => shown.evaluate((node: HTMLImageElement) => node.naturalWidth))
    .not.toBe(0);
});
