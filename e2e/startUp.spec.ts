import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

test('a member whose session has ended only enters the password again', {
  tag: '@phones',
}, async ({ page, server }) => {
  await signIn(page, server);
  const late = Promise.withResolvers<void>();
  await page.route('**/*', async (route) => {
    if (route.request().method() === 'POST') await late.promise;
    await route.continue();
  });
  await page.reload({ waitUntil: 'commit' });
  await server.change({ expire: server.email });
  await page.getByRole('button', { name: /^Profile/ }).click();
  const refused = page.waitForResponse('**/Home/launchV2');
  late.resolve();
  await refused;
  // The open page stays until the member closes it.
  await expect(page.getByRole('heading', { name: 'Camille Laurent' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  const email = page.getByLabel('Enter your email address or your employee id');
  await expect(email).toHaveValue(server.email);
  await page.getByLabel('Enter your password').fill(server.password);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('tab')).toHaveCount(5);
});

test('the app stays open if the server refuses a later launch request', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await server.next({ route: '/Home/launchV2', refuse: { code: 'KO', message: 'busy' } });
  const refused = page.waitForResponse('**/Home/launchV2');
  await page.getByRole('button', { name: /^Profile/ }).click();
  expect((await refused).status()).toBe(400);
  await expect(page.getByRole('heading', { name: 'Camille Laurent' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('tab')).toHaveCount(5);
});

test('a session that ends during use leaves the page open, then leads to the log-in', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await page.getByRole('tab', { name: 'Toolbox' }).click();
  await page.getByRole('button', { name: 'Contact' }).first().click();
  await page.getByLabel('Object').fill('The till');
  await page.getByLabel('Details').fill('It prints in Greek.');
  await server.change({ expire: server.email });
  await page.getByRole('button', { name: 'Send' }).last().click();
  // The text stays readable until the member leaves the page.
  await expect(page.getByLabel('Details')).toHaveValue('It prints in Greek.');
  await page.getByRole('button', { name: 'Back' }).last().click();
  const email = page.getByLabel('Enter your email address or your employee id');
  await expect(email).toHaveValue(server.email);
});
