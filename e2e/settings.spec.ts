import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { testedPhone } from './phone.ts';
import { findTextFaults } from './reading.ts';
import { logIn, openWithExpiredSession, signIn } from './signIn.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function openSettings(page: Page) {
  await button(page, /^Profile/).click();
  await button(page, 'Account settings').click();
  await expect(button(page, 'Save the changes')).toBeVisible();
}

test('settings are saved on the server, and the app switches to the new language', {
  tag: '@phones',
}, async ({ page, server }) => {
  await openWithExpiredSession(page, server, 'nadia.benali@voltane.example');
  await logIn(page, server);
  await openSettings(page);
  await expectAccessible(page);
  // The phone field loads later than its neighbours, but keeps its place among them.
  await page.getByLabel('Your last name').press('Enter');
  await expect(page.getByLabel('Your phone number')).toBeFocused();
  // An internal extension of the shop is accepted too.
  await page.getByLabel('Your phone number').fill('4512');
  await button(page, /^Select a language/).click();
  await page.getByRole('radio', { name: 'Deutsch' }).click();
  await server.next({ route: '/Member/updateV2', fail: 500 });
  await button(page, 'Save the changes').click();
  await expect(page.getByText(/our server has a problem/)).toBeVisible();
  await expect(page.getByLabel('Your phone number')).toHaveValue('4512');
  await button(page, 'Error... try again').click();
  await button(page, 'Geschafft! Zurück').click();
  const updates = await server.log('/Member/updateV2');
  expect(updates.at(-1)?.body.phone).toBe('4512');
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

test('titles fit again after a change of language', async ({ page, server }) => {
  await signIn(page, server);
  await page.getByRole('tab', { name: 'Toolbox' }).click();
  await expect(page.getByRole('heading', { name: 'Your toolbox' })).toBeVisible();
  await openSettings(page);
  await button(page, /^Select a language/).click();
  await page.getByRole('radio', { name: 'Français' }).click();
  await button(page, 'Save the changes').click();
  await button(page, "C'est fait ! Retour").click();
  await button(page, 'Fermer').click();
  await expect(page.getByRole('heading', { name: 'Votre boîte à outils' })).toBeVisible();
  await expect.poll(() => findTextFaults(page)).toEqual([]);
});

test('a language that is changed back at once is saved, too', async ({ page, server }) => {
  await signIn(page, server);
  await openSettings(page);
  // The app only learns the new language from this late answer.
  await server.next({ route: '/Home/launchV2', delay: 3000, times: 5 });
  for (const language of ['Deutsch', 'English']) {
    await button(page, /^Select a language/).click();
    await page.getByRole('radio', { name: language }).click();
    await button(page, 'Save the changes').click();
    await expect(button(page, 'Success! Go back')).toBeVisible();
  }
  const updates = await server.log('/Member/updateV2');
  expect(updates.map(({ body }) => body.locale)).toEqual(['de', 'en']);
});

test("a new password works even if the server's answer was lost", {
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

test('leaving the settings asks about unsaved changes', {
  tag: '@phones',
}, async ({ page, server }) => {
  await signIn(page, server);
  await openSettings(page);
  await page.getByLabel('Your first name').fill('Zoé');
  const question = page.getByText('Your changes are not saved yet');
  // The second tap lands outside the dialog, and must not close it.
  await button(page, 'Close').dblclick();
  await expect(question).toBeVisible();
  // On iPhones, `goBack` taps outside the dialog, which ignores early taps.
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

test('deleting the account takes two presses, and so does cancelling', async ({ page, server }) => {
  await signIn(page, server);
  await openSettings(page);
  await button(page, 'I want to delete my account').dblclick();
  expect(await server.log('/Member/deleteRequest')).toEqual([]);
  // In phone tests the second tap comes before Cancel is drawn. In browsers it hits Cancel.
  if (testedPhone) await button(page, 'Cancel').click();
  await button(page, 'I want to delete my account').click();
  await button(page, 'Yes?').click();
  await expect(page.getByText('Deleting in progress')).toBeVisible();
  await button(page, 'Click here to cancel your request').click();
  // The request is sent even if the page is closed at once.
  await server.next({ route: '/Member/profile', delay: 1000 });
  await button(page, 'Yes?').click();
  await button(page, 'Close').click();
  await expect(page.getByText('Saved!')).toBeVisible();
  await button(page, 'Close').last().click();
  await button(page, 'Account settings').click();
  await expect(button(page, 'I want to delete my account')).toBeVisible();
});

test('a member can report a colleague who has left the shop', async ({ page, server }) => {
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
