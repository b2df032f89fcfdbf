import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { goOffline } from './goOffline.ts';
import { signIn } from './signIn.ts';

test('the saved app opens without a connection', async ({ page, server }) => {
  await signIn(page, server);
  await expect(page.getByRole('heading', { name: 'New this week' })).toBeVisible();
  await goOffline(page);
  await page.reload();
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect(page.getByRole('heading', { name: 'New this week' })).toBeVisible();
});

test('a screen that fails shows a way on', async ({ page, server }) => {
  await signIn(page, server);
  const code = '**/ProfileHome-*.js';
  await page.route(code, (route) => route.abort());
  const open = () => page.getByRole('button', { name: /^Profile/ }).click();
  await open();
  await expect(page.getByRole('alert')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await open();
  await page.unroute(code);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Log out')).toBeVisible();
});

test('character references of the server become characters', async ({ page, server }) => {
  await page.route('**/Feeds/getListV3', async (route) => {
    const response = await route.fetch();
    const written =
      'Caf&eacute; &#38; th&#xe9; &lt;b&gt; &amp;eacute; &nosuchname; &copyright; &copy=2';
    const body = (await response.text()).replace('New this week', written);
    await route.fulfill({ response, body });
  });
  await signIn(page, server);
  const read = 'Café & thé <b> &eacute; &nosuchname; &copyright; &copy=2';
  await expect(page.getByRole('heading', { name: read })).toBeVisible();
});
