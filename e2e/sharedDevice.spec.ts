import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

test('Back never shows a page of the previous member', async ({ page, server }) => {
  await signIn(page, server);
  await page.getByRole('tab', { name: /Battle/ }).click();
  await page
    .getByRole('button', { name: /Camille Laurent \+ 3/ })
    .last()
    .click();
  const result = page.getByText(/You win this battle/);
  await expect(result).toBeVisible();
  // A link in a message leads from any page to the profile.
  await page.evaluate(() =>
    window.dispatchEvent(new CustomEvent('quorvel:link', { detail: 'https://a.example/account' })),
  );
  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByLabel('Your company access code')).toBeVisible();

  await signIn(page, server, 'nadia.benali@voltane.example');
  for (const steps of [-2, -2, -1]) {
    await page.evaluate((by) => history.go(by), steps);
    await expect(page.getByRole('tab')).toHaveCount(5);
    await expect(result).toHaveCount(0);
  }
  await page.getByRole('button', { name: /^Profile/ }).click();
  await expect(page.getByText('Nadia Benali').first()).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab')).toHaveCount(5);
});
