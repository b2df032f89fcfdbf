import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

test('a new member is led through the app once', async ({ page, server }) => {
  await page.route('**/Members/loginV2', async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    answer.response.first_login = true;
    await route.fulfill({ response, json: answer });
  });
  await signIn(page, server);
  for (const place of ['Home', 'Lessons', 'Battles', 'Ranking', 'Toolbox', 'Profile']) {
    const card = page.getByRole('dialog', { name: place });
    await expect(card).toBeFocused();
    if (place === 'Home') await expectAccessible(page);
    if (place === 'Lessons') {
      const upright = page.viewportSize();
      await page.setViewportSize({ width: 640, height: 360 });
      await expect(card.getByRole('button', { name: 'Close' })).toBeInViewport({ ratio: 1 });
      if (upright) await page.setViewportSize(upright);
    }
    await card.getByRole('button', { name: 'I understand' }).click();
  }
  // The page itself, not only its tab.
  await expect(page.getByRole('button', { name: 'Find all your notifications' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.reload();
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
