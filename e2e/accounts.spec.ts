import { expect, test } from './fixture.ts';
import { openCompany, signIn } from './signIn.ts';

test('a member can switch to another account of the company, or cancel', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  const openChoice = async () => {
    await page.getByRole('button', { name: /^Profile/ }).click();
    await page.getByRole('button', { name: 'Switch accounts' }).click();
  };
  const email = page.getByLabel('Enter your email address or your employee id');
  for (const goBack of [
    () => page.getByRole('button', { name: 'Back' }).click(),
    () => page.goBack(),
  ]) {
    await openChoice();
    await page.getByRole('button', { name: 'Camille Laurent' }).last().click();
    await expect(email).toHaveValue(server.email);
    await goBack();
    await expect(page.getByRole('tab')).toHaveCount(5);
  }

  await openChoice();
  const lost = page.getByRole('main').getByText('Loss of Internet connection');
  await page.context().setOffline(true);
  await expect(lost).toBeVisible();
  await page.getByText('Log in with another account').click();
  await expect(page.getByText('check your internet connection')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await page.context().setOffline(false);
  await expect(lost).toBeHidden();
  await page.getByText('Log in with another account').click();
  await expect(email).toHaveValue('');
  await email.fill('nadia.benali@voltane.example');
  await page.getByLabel('Enter your password').fill(server.password);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('tab')).toHaveCount(5);
  await openChoice();
  await expect(page.getByRole('button', { name: 'Nadia Benali' }).last()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Camille Laurent' }).last()).toBeVisible();
});

test('a request for a missing company leads back to the list once the server accepts it', async ({
  page,
  server,
}) => {
  await openCompany(page, 'FOUGERE');
  await page.getByText('Sign up').click();
  await page.getByText('My company is not in the list').click();
  const send = page.getByRole('button', { name: 'Send' });
  await send.click();
  expect(await server.log('/Contact/addPos')).toHaveLength(0);

  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  await field('Your first and last name').fill('Jeanne Moretti');
  await field('Your email address').fill('jeanne@example.com');
  await field('Name of the company').fill('Librairie des Quais');
  await field('Postal code of the company').fill('75001');
  await server.next({ route: '/Contact/addPos', refuse: { code: 'KO', message: 'full' } });
  await send.click();
  await expect(page.getByText('Oops')).toBeVisible();
  await send.click();
  await expect(page.getByText('you can choose it here')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('heading', { name: 'Select your company' })).toBeVisible();
  const [, taken] = await server.log('/Contact/addPos');
  expect(taken?.body).toMatchObject({ firstname: 'Jeanne Moretti', lastname: 'Jeanne Moretti' });
});
