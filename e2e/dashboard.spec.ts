import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

test('a manager sees how the shop is doing, and thanks a colleague', async ({
  page,
  server,
  browser,
}) => {
  await signIn(page, server, 'nadia.benali@voltane.example');
  await page.goto('/tools/dashmanager');
  await expect(page.getByText('of lessons done')).toBeInViewport();
  await expect(page.getByRole('img', { name: /^[A-Z][a-z]{2,3} \d+%$/ })).toHaveCount(12);
  await expectAccessible(page);

  const next = page.getByRole('button', { name: /Priya/ });
  await next.hover();
  await page.mouse.down();
  await page.mouse.move(100, 300, { steps: 4 });
  await page.mouse.up();
  await expect(page.getByRole('heading', { name: 'Activity', exact: true })).toBeInViewport();
  const thanks = page.getByRole('button', { name: 'Say thank you, picture 2' });
  const picture = await thanks.locator('img').getAttribute('src');
  const undo = page.getByRole('button', { name: 'Like: Undo' });
  await thanks.click();
  // Use the keyboard: a click during the animation would scroll the row.
  await undo.press('Enter');
  await expect(undo).toBeHidden();
  await thanks.click();
  await expect(undo).toBeVisible();
  await expectAccessible(page);
  await next.click();
  await expect(page.getByRole('heading', { name: /Priya/ })).toBeVisible();

  const phone = await browser.newPage({ baseURL: server.url });
  await signIn(phone, server, 'priya.raman@voltane.example');
  await expect(phone.locator(`img[src="${picture}"]`)).toBeVisible();
  // An open page would keep sending requests during the next tests.
  await phone.close();
});
