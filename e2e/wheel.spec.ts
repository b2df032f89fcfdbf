import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

test('the wheel stops at the prize that the server chose', async ({ page, server }) => {
  await signIn(page, server);
  const card = page.getByRole('button', { name: 'Discover your challenge' });
  await card.click();
  // Exact, because the name of Home's card contains the same words.
  const wheel = page.getByRole('button', { name: 'turn the wheel', exact: true });
  const answer = page.waitForResponse('**/ChallengesDay/play');
  await wheel.click();
  const round = await wheel.boundingBox();
  const { achievement } = (await (await answer).json()).response;
  await expect(wheel).toBeVisible();
  await expect(page.getByText(achievement.title, { exact: true })).toBeVisible();
  // The prize must stop under the pointer, at the top centre.
  const points = await page.getByText(`${achievement.reward.xp} XP`).first().boundingBox();
  const middle = (box: typeof points) => (box ? box.x + box.width / 2 : 0);
  expect(middle(points)).toBeCloseTo(middle(round), 0);
  expect(points?.y).toBeLessThan((round?.y ?? 0) + 80);
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText(`${achievement.title} ${achievement.reward.xp}XP`)).toBeVisible();
  await expect(card).toBeHidden();
});
