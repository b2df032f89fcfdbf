import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { saveNoFiles } from './network.ts';
import { signIn } from './signIn.ts';

const openProfile = (page: Page) => page.getByRole('button', { name: /^Profile/ }).click();
/** Camille's account at another company. */
const account = (page: Page, company: string) =>
  page.getByRole('button', { name: new RegExp(`^Camille Laurent ${company}`) });

/** Expects Home with the company's own products, and none of the other company's. */
async function expectHome(page: Page, own: string, foreign: string) {
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect(page.getByText(own).first()).toBeVisible();
  await expect(page.getByText(foreign)).toHaveCount(0);
}

test('another account opens with its own company, even if old answers arrive late', {
  tag: '@phones',
}, async ({ page, server }) => {
  await signIn(page, server);
  await expectHome(page, 'Aurevia', 'Petalys');
  const late = ['/Home/launchV2', '/Member/profile'];
  for (const route of late) await server.next({ route, delay: 3000 });
  const asked = Promise.all(late.map((route) => page.waitForRequest(`**${route}`)));
  await openProfile(page);
  await expectAccessible(page);
  await account(page, 'Fougère').click();
  await expectHome(page, 'Petalys', 'Aurevia');
  for (const request of await asked) await request.response();
  await expectHome(page, 'Petalys', 'Aurevia');
  await openProfile(page);
  await expect(page.getByText('Fougère Angers')).toBeVisible();
  await page.reload();
  await expectHome(page, 'Petalys', 'Aurevia');
});

test('a refused account asks for its password, and the open one stays', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await openProfile(page);
  await expect.poll(() => server.log('/Member/profile')).toHaveLength(2);
  await server.next({ route: '/Member/profile', refuse: { code: 'KO-AUTH', message: 'KO' } });
  await account(page, 'Fougère').click();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expectHome(page, 'Aurevia', 'Petalys');

  await openProfile(page);
  await expectAccessible(page);
  await account(page, 'Fougère.*Log in').click();
  await page
    .getByLabel('Enter your email address or your employee id')
    .fill('camille.laurent@fougere.example');
  await page.getByLabel('Enter your password').fill(server.password);
  await page.getByRole('button', { name: 'Log in' }).click();
  await expectHome(page, 'Petalys', 'Aurevia');
});

test('a linked account without a password opens again through the company’s own sign-in', async ({
  page,
  server,
}) => {
  const marius = (more = '') =>
    page.getByRole('button', { name: new RegExp(`^Marius Bellecombe Altivo.*${more}`) });
  await signIn(page, server);
  await openProfile(page);
  await page.getByRole('button', { name: 'Add an account' }).click();
  // On a shared phone, a colleague must not link their account to Camille's by mistake.
  await expect(page.getByText('Camille Laurent at Voltane is signed in')).toBeVisible();
  await page.getByLabel('Your company access code').fill('ALTIVO');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Marius Bellecombe' }).click();
  await expectHome(page, 'Kolm', 'Aurevia');
  await openProfile(page);
  await account(page, 'Voltane').click();
  await expectHome(page, 'Aurevia', 'Kolm');

  await openProfile(page);
  await expect(marius()).toBeVisible();
  await server.next({ route: '/Member/profile', refuse: { code: 'KO-AUTH', message: 'KO' } });
  await marius().click();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await openProfile(page);
  await marius('Log in').click();
  await page.getByRole('button', { name: 'Ismaël Ba' }).click();
  // Signing in as another member shows an error and doesn't open the account.
  await expect(page.getByText('Invalid or non-existent login')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await openProfile(page);
  await marius('Log in').click();
  await page.getByRole('button', { name: 'Marius Bellecombe' }).click();
  await expectHome(page, 'Kolm', 'Aurevia');
});

test('the open account stays if the connection fails during a switch', async ({ page, server }) => {
  await saveNoFiles(page);
  await signIn(page, server);
  await expectHome(page, 'Aurevia', 'Petalys');

  // The code of the sign-in steps can't be loaded.
  const steps = '**/AuthNavigator-*.js';
  await page.route(steps, (route) => route.abort());
  await page.reload();
  await openProfile(page);
  await page.getByRole('button', { name: 'Add an account' }).click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expectHome(page, 'Aurevia', 'Petalys');
  await page.unroute(steps);

  // The connection fails after the new account's company was found.
  await openProfile(page);
  await page.getByRole('button', { name: 'Add an account' }).click();
  await page.getByLabel('Your company access code').fill('FOUGERE');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByLabel('Enter your password')).toBeVisible();
  // This step also names the signed-in member, for colleagues who share the phone.
  const open = page.getByRole('main').getByText('Camille Laurent at Voltane is signed in');
  await expect(open).toBeVisible();
  await page.context().setOffline(true);
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expectHome(page, 'Aurevia', 'Petalys');

  // The launch request fails, although the device is online.
  await page.context().setOffline(false);
  await openProfile(page);
  await page.route('**/Home/launchV2', (route) => route.abort());
  await account(page, 'Fougère').click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expectHome(page, 'Aurevia', 'Petalys');
});

test('a log-out opens the other account, where the first one can be removed', {
  tag: '@phones',
}, async ({ page, server }) => {
  await signIn(page, server);
  await openProfile(page);
  await account(page, 'Fougère').click();
  await expectHome(page, 'Petalys', 'Aurevia');
  await openProfile(page);
  await page.getByRole('button', { name: 'Log out' }).click();
  // On a shared phone, members must see that another account is still open.
  await expect(page.getByText('Camille Laurent at Voltane is signed in')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expectHome(page, 'Aurevia', 'Petalys');

  await openProfile(page);
  const remove = page.getByRole('button', { name: /^Delete/ });
  await remove.click();
  expect(await server.log('/Member/deleteMemberGateway')).toHaveLength(0);
  await remove.click();
  await expect(account(page, 'Fougère')).toBeHidden();
  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByLabel('Your company access code')).toBeVisible();
});
