import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

const openProfile = (page: Page) => page.getByRole('button', { name: /^Profile/ }).click();
/** Camille's account at another company. */
const account = (page: Page, company: string) =>
  page.getByRole('button', { name: new RegExp(`^Camille Laurent ${company}`) });

/** Home shows the company's own products; nothing of the other company may stand there. */
async function expectHome(page: Page, own: string, foreign: string) {
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect(page.getByText(own).first()).toBeVisible();
  await expect(page.getByText(foreign)).toHaveCount(0);
}

test('another account opens with its own company, also when old answers come late', {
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

test('a refused account leaves the member where they were, and asks for its password', async ({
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

test('a linked account without a password opens again by the company’s own sign-in', async ({
  page,
  server,
}) => {
  const marius = (more = '') =>
    page.getByRole('button', { name: new RegExp(`^Marius Bellecombe Altivo.*${more}`) });
  await signIn(page, server);
  await openProfile(page);
  await page.getByRole('button', { name: 'Add an account' }).click();
  // On a shared phone a colleague would otherwise sign in here and be linked to her.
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
  // Whoever is somebody else there hears why nothing has opened.
  await expect(page.getByText('Invalid or non-existent login')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await openProfile(page);
  await marius('Log in').click();
  await page.getByRole('button', { name: 'Marius Bellecombe' }).click();
  await expectHome(page, 'Kolm', 'Aurevia');
});

test('with the network cut on the way to another account, the open one stays as it was', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await expectHome(page, 'Aurevia', 'Petalys');

  // Before the code of the sign-in steps has come.
  const steps = '**/AuthNavigator-*.js';
  await page.route(steps, (route) => route.abort());
  await page.reload();
  await openProfile(page);
  await page.getByRole('button', { name: 'Add an account' }).click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expectHome(page, 'Aurevia', 'Petalys');
  await page.unroute(steps);

  // While an account is added: another company is looked up already.
  await openProfile(page);
  await page.getByRole('button', { name: 'Add an account' }).click();
  await page.getByLabel('Your company access code').fill('FOUGERE');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByLabel('Enter your password')).toBeVisible();
  // This step, too, may be found by a colleague.
  const open = page.getByRole('main').getByText('Camille Laurent at Voltane is signed in');
  await expect(open).toBeVisible();
  await page.context().setOffline(true);
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expectHome(page, 'Aurevia', 'Petalys');

  // While one is opened. Nobody is told to be offline, but nothing arrives.
  await page.context().setOffline(false);
  await openProfile(page);
  await page.route('**/Home/launchV2', (route) => route.abort());
  await account(page, 'Fougère').click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expectHome(page, 'Aurevia', 'Petalys');
});

test('a log-out leads to the other account, from which the left one can be removed', {
  tag: '@phones',
}, async ({ page, server }) => {
  await signIn(page, server);
  await openProfile(page);
  await account(page, 'Fougère').click();
  await expectHome(page, 'Petalys', 'Aurevia');
  await openProfile(page);
  await page.getByRole('button', { name: 'Log out' }).click();
  // On a shared phone nobody may take it for the way out.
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
