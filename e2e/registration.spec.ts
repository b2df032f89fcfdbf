import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { fingerOn } from './finger.ts';
import { expect, test } from './fixture.ts';
import { holdRequest, loseAnswer, waitUntilDrawn } from './network.ts';
import { becomeOlderSafari } from './olderSafari.ts';
import { logIn, openCompany, openWithExpiredSession } from './signIn.ts';

const nadia = 'nadia.benali@voltane.example';

const goOn = (page: Page) => page.getByRole('button', { name: /^Next step/ }).click();

async function choose(page: Page, list: string, choice: string, search?: string) {
  await page.getByRole('button', { name: list }).click();
  if (search) await page.getByLabel('Search for a city').fill(search);
  await page.getByRole('radio', { name: choice }).click();
}

async function writePassword(page: Page, password: string, again = password) {
  await page.getByLabel('Your password', { exact: true }).fill(password);
  await page.getByLabel('Confirm your password').fill(again);
}

test('a new member can register after mistakes and failed requests', async ({ page, server }) => {
  await openCompany(page, server.code);
  await page.getByRole('link', { name: 'Sign up' }).press('Enter');

  await page.getByRole('button', { name: 'Choose your city' }).click();
  await expect(page.getByText('at least 3 letters')).toBeVisible();
  await server.next({ route: '/Pos/getListCities', fail: 500 });
  await page.getByLabel('Search for a city').fill('lyo');
  await expect(page.getByText('our server has a problem')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Choose your city' })).toBeFocused();
  // Opening the list again repeats the failed search.
  await choose(page, 'Choose your city', 'LYON (69002)');
  await goOn(page);
  await expect(page.getByRole('heading', { level: 1 })).toBeFocused();
  await choose(page, 'Choose your store', 'Voltane Lyon Confluence');
  await choose(page, 'Choose your position', 'Sales adviser');
  // Another city has other shops: the first choice must not be sent.
  await page.goBack();
  await choose(page, 'Choose your city: LYON', 'PARIS (75011)', 'paris');
  await goOn(page);
  await choose(page, 'Choose your store', 'Voltane Paris Bastille');
  await goOn(page);

  await page.getByLabel('First name').fill('Zoé');
  await page.getByLabel('Last name').fill('Vasseur');
  await page.getByLabel('Your phone number').fill('+33 6 12 34 56 78');
  await expect(page.getByRole('button', { name: 'France +33' }).locator('img')).toBeVisible();
  await expectAccessible(page);
  await goOn(page);

  const email = page.getByLabel('Your email address', { exact: true });
  await email.fill(server.email);
  await writePassword(page, 'secret1', 'secret2');
  await goOn(page);
  await expect(page.getByText("don't match")).toBeVisible();
  await writePassword(page, 'short');
  await goOn(page);
  await expect(page.getByText('at least 6 characters')).toBeVisible();
  // Type letter by letter: a space in the password must not disappear.
  await writePassword(page, '');
  await page.getByLabel('Your password', { exact: true }).pressSequentially('my secret');
  await page.getByLabel('Confirm your password').pressSequentially('my secret');
  const place = await page.getByLabel('Confirm your password').boundingBox();
  await goOn(page);
  await expect(page.getByText('already in use')).toBeVisible();
  // The error message must not move the fields.
  expect(await page.getByLabel('Confirm your password').boundingBox()).toEqual(place);
  await email.fill('zoe.vasseur@home.example');
  await server.next({ route: '/Members/checkEmail', fail: 500 });
  await goOn(page);
  await expect(page.getByText('our server has a problem')).toBeVisible();
  await expectAccessible(page);
  await goOn(page);

  await page.getByRole('heading', { name: 'avatar' }).waitFor();
  await goOn(page);
  await expect(page.getByRole('textbox', { name: 'Your username' })).toHaveValue('zoe.vasseur');
  await page.getByRole('checkbox', { name: /Terms/ }).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Confirm your registration' }).click();

  const sponsor = page.getByRole('textbox', { name: 'Do you have a sponsor?' });
  await sponsor.fill('NOBODY');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('sponsor code is not valid')).toBeVisible();
  await expectAccessible(page);
  await sponsor.fill('CAMI1001');
  await server.next({ route: '/Members/registerV2', refuse: { code: 'KO', message: 'KO' } });
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText("registration didn't work")).toBeVisible();
  await server.next({ route: '/Members/registerV2', delay: 300 });
  await page.getByText('Skip this step').dblclick();

  await expect(page.getByRole('tab')).toHaveCount(5);
  const sent = (await server.log('/Members/registerV2')).filter(
    ({ outcome }) => outcome === 'answered',
  );
  expect(sent).toHaveLength(1);
  expect(sent[0]?.body).toMatchObject({ idstore_pos: '1', phone: '+330612345678' });
});

test('a new member can register in an older Safari', async ({ page, server }) => {
  await becomeOlderSafari(page);
  const { tap, type } = fingerOn(page);
  async function pick(list: string, choice: string) {
    await tap(list);
    await tap(choice, 'radio');
  }

  await page.goto('/');
  await tap('Discover the app');
  await page.getByRole('tab').last().tap();
  await tap('start!');
  await type('Your company access code', server.code);
  await tap('Continue');
  await tap('Sign up', 'link');

  await tap('Choose your city');
  // The search field has the focus from the start, and must keep it.
  await expect(page.getByLabel('Search for a city')).toBeFocused();
  await page.keyboard.type('lyo', { delay: 40 });
  await tap('LYON (69002)', 'radio');
  await tap('Next step');
  await pick('Choose your store', 'Voltane Lyon Confluence');
  await pick('Choose your position', 'Sales adviser');
  await tap('Next step');
  await type('First name', 'Zoé');
  await type('Last name', 'Vasseur');
  await type('Your phone number', '0612345678');
  await tap('Next step');
  await type('Your email address', 'zoe.vasseur@home.example');
  await type('Your password', 'my secret');
  await type('Confirm your password', 'my secret');
  await tap('Next step');
  await page.getByRole('heading', { name: 'avatar' }).waitFor();
  await tap('Next step');
  await page.getByRole('checkbox', { name: /Terms/ }).tap();
  await tap('Confirm your registration');
  await type('Do you have a sponsor?', 'CAMI1001');
  await tap('Save');
  await expect(page.getByRole('tab')).toHaveCount(5);
});

test('a new member can choose several companies of a group', async ({ page, server }) => {
  await openWithExpiredSession(page, server, nadia);
  await page.getByRole('button', { name: 'Back' }).click();
  await openCompany(page, 'FOUGERE');
  await page.getByText('Sign up').click();
  const search = async (name: string) => {
    await page.getByRole('button', { name: 'Choose your company' }).click();
    await page.getByLabel('Search').fill(name);
  };
  await search('angers');
  await page.getByRole('radio', { name: 'Fougère Angers' }).click();
  await goOn(page);
  await page.getByLabel('First name').fill('Noé');
  await page.getByLabel('Last name').fill('Lambert');
  await goOn(page);
  await page.getByLabel('Your email address', { exact: true }).fill('noe.lambert@home.example');
  await writePassword(page, 'secret1');
  await goOn(page);

  await search('fou');
  await page.getByRole('checkbox', { name: 'Fougère Rennes' }).click();
  await page.getByRole('checkbox', { name: 'Fougère Tours' }).click();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Delete Fougère Rennes' }).click();
  await goOn(page);
  await expect(page.getByRole('heading', { name: 'avatar' })).toBeVisible();
  await goOn(page);
  await page.getByRole('checkbox', { name: /Terms/ }).click();
  const confirm = page.getByRole('button', { name: 'Confirm your registration' });
  // The account is created, but the answer is lost.
  await loseAnswer(page, '/Members/registerV2');
  await confirm.click();
  await expect(page.getByText('check your internet connection')).toBeVisible();
  // The email address is taken now, but must not block these steps.
  for (const step of ['avatar', 'other companies', 'password', 'name']) {
    await page.goBack();
    await expect(page.getByRole('heading', { name: step })).toBeVisible();
  }
  await page.getByLabel('First name').fill('Noah');
  for (const step of ['password', 'other companies', 'avatar', 'username']) {
    await goOn(page);
    await expect(page.getByRole('heading', { name: step })).toBeVisible();
  }
  const release = await holdRequest(page, '/Members/loginV2');
  const asked = page.waitForRequest('**/Members/loginV2');
  await confirm.click();
  await asked;
  // Another correction would be lost now.
  for (const step of ['avatar', 'other companies', 'password']) {
    await page.goBack();
    await expect(page.getByRole('heading', { name: step })).toBeVisible();
  }
  await expect(page.getByLabel('Your email address', { exact: true })).not.toBeEditable();
  release();
  await expect(page.getByRole('tab')).toHaveCount(5);
  const [sent] = await server.log('/Members/registerV2');
  expect(sent?.body).toMatchObject({ others_store_pos: [expect.any(String)] });
  // The correction is saved too.
  const [corrected] = await server.log('/Member/updateV2');
  expect(corrected).toMatchObject({ outcome: 'answered', body: { firstname: 'Noah' } });
});

test('a member added by the company completes their account', {
  tag: '@phones',
}, async ({ page, server }) => {
  await openWithExpiredSession(page, server, nadia);
  await logIn(page, { email: 'V10244', password: server.password });

  await writePassword(page, 'secret1');
  // A double tap must not skip the next step.
  await page.getByRole('button', { name: /^Next step/ }).dblclick();
  await expect(page.getByRole('heading', { name: 'avatar' })).toBeVisible();
  await goOn(page);
  await page.getByRole('checkbox', { name: /Terms/ }).click();
  await page.getByRole('button', { name: 'Confirm your registration' }).click();
  // The new password is saved and the old token expires, but the answer is lost.
  await loseAnswer(page, '/Member/updateV2');
  await page.getByText('Skip this step').click();
  await expect(page.getByText('check your internet connection')).toBeVisible();
  await page.getByText('Skip this step').click();
  await expect(page.getByRole('tab')).toHaveCount(5);
  // The account of the previous member is unchanged.
  const body = new URLSearchParams({ email: nadia, password: server.password, idstore: '1' });
  const answer = await fetch(`${server.url}/Members/loginV2`, { method: 'POST', body });
  const { response } = await answer.json();
  expect(response.member).toMatchObject({ firstname: 'Nadia', email: nadia });
});

test('a late answer to a registration that was given up is ignored', async ({ page, server }) => {
  await openCompany(page, server.code);
  await logIn(page, { email: 'V10244', password: server.password });
  await writePassword(page, 'secret1');
  for (const step of ['avatar', 'username']) {
    await goOn(page);
    await expect(page.getByRole('heading', { name: step })).toBeVisible();
  }
  await page.getByRole('checkbox', { name: /Terms/ }).click();
  await page.getByRole('button', { name: 'Confirm your registration' }).click();
  const answer = await holdRequest(page, '/Member/updateV2');
  const asked = page.waitForRequest('**/Member/updateV2');
  await page.getByText('Skip this step').click();
  const request = await asked;
  for (const step of ['username', 'avatar', 'password', 'Log in']) {
    await page.goBack();
    await expect(page.getByRole('heading', { name: step })).toBeVisible();
  }
  answer();
  await waitUntilDrawn(page, request);
  // Somebody else may hold the device now.
  await logIn(page, server);
  await page.getByRole('button', { name: /^Profile/ }).click();
  await expect(page.getByText('Camille Laurent').first()).toBeVisible();
});

test("Forward doesn't reopen a registration that was given up", async ({ page, server }) => {
  const heading = (name: string) => expect(page.getByRole('heading', { name })).toBeVisible();
  await openCompany(page, server.code);
  await logIn(page, { email: 'V10244', password: server.password });
  await heading('password');
  await page.goBack();
  await heading('Log in');
  await page.goBack();
  await heading('access code');
  // The app must have noticed Back: no member presses Forward within the same frames.
  await page.waitForTimeout(300);
  await page.goForward();
  await heading('Log in');
  await page.goForward();
  // Going back ended the log-in: somebody else may hold the device now.
  await expect.poll(() => page.url()).toBe(`${server.url}/?1`);
  await heading('Log in');
});
