import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { goOffline } from './goOffline.ts';
import { readCode } from './readCode.ts';
import { signIn } from './signIn.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

/** Opens an offer from its product's page. */
async function openOffer(page: Page, product: string, tag: string) {
  await page.getByRole('tab', { name: 'Lessons' }).click();
  await button(page, 'Look for a product').click();
  await page.getByRole('textbox').last().fill(product);
  await button(page, product).click();
  await page.getByRole('button', { name: tag, exact: true }).last().click();
}

test('an offer opens in the app, and its QR code leads to the form', async ({ page, server }) => {
  await signIn(page, server);
  await openOffer(page, 'Oktiv Air 14', '-15 %');
  await expect(page.getByText('934.15 €')).toBeInViewport();
  await expect(page.getByText(/^from \d+ \w+ 20\d\d to /)).toBeInViewport();
  await expectAccessible(page);

  await button(page, /QR code: The form/).click();
  await expect(page.getByRole('img', { name: 'Refund offer' })).toBeVisible();
  await expectAccessible(page);
  const [form = ''] = await readCode(await page.screenshot());
  expect((await page.request.get(form)).headers()['content-type']).toBe('application/pdf');
  await page.goBack();

  await goOffline(page);
  await page.getByRole('button', { name: 'How it works', exact: true }).click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await page.context().setOffline(false);
  const site = page.frameLocator('iframe');
  await expect(site.getByRole('heading', { name: 'money back' })).toBeVisible();
  expect(await site.locator('body').evaluate(() => window.origin)).toBe('null');
  await site.getByRole('link', { name: 'Voltane' }).first().click();
  await expect(site.getByRole('heading', { name: 'All products' })).toBeVisible();
  // Close skips the pages that were opened in the frame.
  await button(page, 'Close').click();
  await expect.poll(() => page.url()).toBe(`${server.url}/?3`);

  await page.getByRole('button', { name: 'The form', exact: true }).click();
  await expect(page.getByRole('img', { name: /Money back/ })).toBeVisible();
  await expectAccessible(page);
});

test("a product of an offer opens after a failed try, even if it isn't on the device", async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await openOffer(page, 'Cafelia Barista', 'Money back');
  await server.next({ route: '/Products/getListV2', fail: 500 });
  await button(page, 'Cafelia Milk Jug').click();
  await expect(page.getByText('our server has a problem')).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'Cafelia Milk Jug').click();
  await expect(page.getByRole('heading', { name: 'Cafelia Milk Jug' })).toBeVisible();
});
