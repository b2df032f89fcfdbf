import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { goOffline } from './goOffline.ts';
import { emulateKeyboard } from './keyboard.ts';
import { loseAnswer } from './network.ts';
import { readCode } from './readCode.ts';
import { signIn } from './signIn.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

async function openTool(page: Page, name: string) {
  await page.getByRole('tab').nth(4).click();
  await page.getByRole('button', { name, exact: true }).click();
}

test('a form is created only once, even if the answer is lost, and has a QR code', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await openTool(page, 'Forms');
  await expect(button(page, 'Which days do you want off')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Create a link to a form').click();
  await page.getByLabel("Enter the form's name").fill('Who brings the cake?');
  await page.getByLabel("Enter the form's link").fill('cake.example/friday');
  await page.getByRole('checkbox', { name: 'All members of my store' }).click();
  await loseAnswer(page, '/Forms/create');
  await button(page, 'Create the form').click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await expectAccessible(page);

  // The draft is still there after the page was closed.
  await button(page, 'Close').click();
  await button(page, 'Create a link to a form').click();
  await button(page, 'Create the form').click();
  await expect(page.getByText('Your form has been created')).toBeVisible();
  await button(page, 'Go back').click();
  expect(await server.log('/Forms/create')).toHaveLength(1);

  await button(page, 'Who brings the cake?').click();
  await expect(page.getByRole('img', { name: 'Who brings the cake?' })).toBeVisible();
  await expectAccessible(page);
  expect(await readCode(await page.screenshot())).toEqual(['https://cake.example/friday']);
});

test('drafts from two browser tabs are both kept', async ({ page, server, context }) => {
  await signIn(page, server);
  const other = await context.newPage();
  await other.goto('/');
  await openTool(other, 'Contact');
  await openTool(page, 'Forms');
  await button(page, 'Create a link to a form').click();
  const drafts = () => page.evaluate(() => localStorage.getItem('state/form.drafts'));
  await other.getByLabel('Object').fill('The till');
  await expect.poll(drafts).toContain('The till');
  await page.getByLabel("Enter the form's name").fill('Who brings the cake?');
  await expect.poll(drafts).toContain('cake');
  expect(await drafts()).toContain('The till');
});

test("the keyboard doesn't cover the colleagues found", async ({ page, server }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  const openKeyboard = await emulateKeyboard(page);
  await signIn(page, server);
  await openTool(page, 'Forms');
  await button(page, 'Create a link to a form').click();
  await page.getByLabel('Select participants').click();
  await openKeyboard(260);
  await page.keyboard.type('theo', { delay: 100 });
  const foot = async () => (await button(page, 'Create the form').boundingBox())?.y;
  const found = async () => (await page.getByText('Théo Lefèvre').boundingBox())?.y;
  await expect.poll(async () => Number(await foot()) - Number(await found())).toBeGreaterThan(20);

  // Closing the keyboard must not scroll the list back.
  await page.getByLabel('Select participants').fill('');
  const last = page.getByRole('checkbox').last();
  await last.scrollIntoViewIfNeeded();
  await openKeyboard(0);
  await page.waitForTimeout(500);
  await expect(last).toBeInViewport();
});

test('sponsorship, FAQ, contact, useful links and deals work', async ({
  page,
  server,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn(page, server);

  await openTool(page, 'Sponsorship');
  await expect(button(page, /Camille Laurent.*6 referrals/)).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Share: CAMI1001').click();
  await expect(page.getByText('Copied!')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(
    'My sponsor code: CAMI1001',
  );
  await page.goBack();

  await openTool(page, 'FAQ');
  await button(page, 'The app').click();
  await expect(page.getByText('The Wi-Fi in my shop is bad')).toBeVisible();
  await expectAccessible(page);
  await page.goBack();

  await openTool(page, 'Contact');
  await page.getByLabel('Object').fill('The till');
  await goOffline(page);
  await button(page, 'Send').click();
  await expect(page.getByText('Please check your internet connection').last()).toBeVisible();
  await context.setOffline(false);
  await page.getByLabel('Details').fill('It prints in Greek.');
  await button(page, 'Send').click();
  await expect(page.getByText('Your message was sent')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Go back').click();

  await openTool(page, 'Reviews and useful links');
  await expectAccessible(page);
  await goOffline(page);
  await page.getByRole('link', { name: 'Returns, step by step' }).click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  // The document loads automatically once the device is online.
  await context.setOffline(false);
  await expect(page.getByRole('img', { name: /Returns, step by step/ })).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Back').click();

  await openTool(page, 'Ongoing deals');
  await expect(page.getByText('10 products')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Oktiv Air 14').click();
  await expect(page.getByText('934.15 €')).toBeVisible();
});
