import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { system } from './phone.ts';
import { logIn, openWithExpiredSession, signIn } from './signIn.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function openSettings(page: Page) {
  await button(page, /^Profile/).click();
  await button(page, 'Account settings').click();
  await expect(button(page, 'Save the changes')).toBeVisible();
}

test('what is saved is what the server holds, and the app speaks the new language', {
  tag: '@phones',
}, async ({ page, server }) => {
  await openWithExpiredSession(page, server, 'nadia.benali@voltane.example');
  await logIn(page, server);
  await openSettings(page);
  await expectAccessible(page);
  // The phone field loads later than its neighbours, but keeps its place among them.
  await page.getByLabel('Your last name').press('Enter');
  await expect(page.getByLabel('Your phone number')).toBeFocused();
  // A shop's extension: no number that could be dialled from outside.
  await page.getByLabel('Your phone number').fill('4512');
  await button(page, /^Select a language/).click();
  await page.getByRole('radio', { name: 'Deutsch' }).click();
  await server.next({ route: '/Member/updateV2', fail: 500 });
  await button(page, 'Save the changes').click();
  await expect(page.getByText(/our server has a problem/)).toBeVisible();
  await expect(page.getByLabel('Your phone number')).toHaveValue('4512');
  await button(page, 'Error... try again').click();
  await button(page, 'Geschafft! Zurück').click();
  await button(page, 'Kontoeinstellungen').click();
  await page.getByRole('link', { name: /^Mitteilungen/ }).click();
  await expectAccessible(page);
  await page.getByRole('checkbox', { name: 'Battle-Anfrage' }).click();
  await button(page, 'Änderungen speichern').click();
  await button(page, 'Geschafft! Zurück').click();

  await page.reload();
  await button(page, /^Profil/).click();
  await button(page, 'Kontoeinstellungen').click();
  await expect(page.getByLabel('Deine Telefonnummer')).toHaveValue('4512');
  await page.getByRole('link', { name: /^Mitteilungen/ }).click();
  await expect(page.getByRole('checkbox', { name: 'Battle-Anfrage' })).not.toBeChecked();
  await expect(page.getByRole('checkbox', { name: 'Battle-Ergebnis' })).toBeChecked();
});

test('a language that is changed back at once is saved, too', async ({ page, server }) => {
  await signIn(page, server);
  await openSettings(page);
  // The app knows the new language only after this.
  await server.next({ route: '/Home/launchV2', delay: 8000, times: 5 });
  for (const language of ['Deutsch', 'English']) {
    await button(page, /^Select a language/).click();
    await page.getByRole('radio', { name: language }).click();
    await button(page, 'Save the changes').click();
    await expect(button(page, 'Success! Go back')).toBeVisible();
  }
  const updates = await server.log('/Member/updateV2');
  expect(updates.map(({ body }) => body.locale)).toEqual(['de', 'en']);
});

test('a new password whose answer was lost has the member log in with it', {
  tag: '@phones',
}, async ({ page, server }) => {
  await signIn(page, server);
  await openSettings(page);
  await page.route('**/Member/updateV2', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await page.getByLabel('Your password').fill('demo56789');
  await button(page, 'Save the changes').click();
  await expect(button(page, 'Error... try again')).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'Discard').click();
  await logIn(page, { email: server.email, password: 'demo56789' });
  await expect(page.getByRole('tab')).toHaveCount(5);
});

test('a way that leads elsewhere asks before it drops what was typed beneath', {
  tag: '@phones',
}, async ({ page, server }) => {
  await signIn(page, server);
  await openSettings(page);
  await page.getByLabel('Your first name').fill('Zoé');
  const question = page.getByText('Your changes are not saved yet');
  // The second tap lands beside the question, and must not put it away.
  await button(page, 'Close').dblclick();
  await expect(question).toBeVisible();
  // On iPhones, Back is a press beside it: one that comes at once counts as such a second tap.
  await page.waitForTimeout(1000);
  await page.goBack();
  await expect(question).toBeHidden();
  await page.getByRole('link', { name: /^Notifications/ }).click();
  await page.getByText('dashboard').click();
  await expect(question).toBeVisible();
  await expect(page.getByLabel('Your first name')).toHaveValue('Zoé');
  await button(page, 'Discard').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a deletion takes two presses, and is taken back as easily', async ({ page, server }) => {
  await signIn(page, server);
  await openSettings(page);
  await button(page, 'I want to delete my account').dblclick();
  expect(await server.log('/Member/deleteRequest')).toEqual([]);
  // The second tap meets the way back, or nothing where a phone was still drawing.
  if (system) await button(page, 'Cancel').click();
  await button(page, 'I want to delete my account').click();
  await button(page, 'Yes?').click();
  await expect(page.getByText('Deleting in progress')).toBeVisible();
  await button(page, 'Click here to cancel your request').click();
  // It gets there also when the page is closed on the spot.
  await server.next({ route: '/Member/profile', delay: 1000 });
  await button(page, 'Yes?').click();
  await button(page, 'Close').click();
  await expect(page.getByText('Saved!')).toBeVisible();
  await button(page, 'Close').last().click();
  await button(page, 'Account settings').click();
  await expect(button(page, 'I want to delete my account')).toBeVisible();
});

test('somebody who has left the shop can be named', async ({ page, server }) => {
  await signIn(page, server);
  await button(page, /^Profile/).click();
  await page.getByRole('tab', { name: 'My store' }).click();
  await page.getByText('Add or delete a team member').click();
  await button(page, 'Take out a member from the team').click();
  await expectAccessible(page);
  await page.getByPlaceholder('Find a user').fill('theo');
  await page.getByRole('checkbox').click();
  await page.getByPlaceholder('Explain the reason').fill('Works in Lyon now.');
  await button(page, 'Send your request').click();
  await button(page, 'Success! Go back').click();
  expect(await server.log('/Contact/deleteMember')).toMatchObject([{ outcome: 'answered' }]);
});
