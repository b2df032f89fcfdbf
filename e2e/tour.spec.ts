import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

/** The second tap comes as soon as the next card stands in the place of this one. */
async function tapTwice(button: Element) {
  const seen = () =>
    [...document.querySelectorAll('[role=dialog]')].find((card) =>
      card.checkVisibility({ visibilityProperty: true }),
    );
  const { x, y } = button.getBoundingClientRect();
  const before = seen();
  const tap = () => (document.elementFromPoint(x + 20, y + 20) as HTMLElement).click();
  tap();
  while (!seen() || seen() === before) await new Promise(requestAnimationFrame);
  tap();
}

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
    const understood = card.getByRole('button', { name: 'I understand' });
    if (place === 'Profile') await understood.click();
    else await understood.evaluate(tapTwice);
  }
  // The page itself, not only its tab.
  await expect(page.getByRole('button', { name: 'Find all your notifications' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.reload();
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
