import type { Page } from '@playwright/test';
import type { QuizAnswer } from '../src/records/quiz.ts';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { button, play } from './questions.ts';
import { signIn } from './signIn.ts';

// Show figures at once, without counting up.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** Opens the profile, and waits for the latest data. */
async function openProfile(page: Page) {
  const answer = page.waitForResponse('**/Member/profile');
  await page.getByRole('button', { name: /^Profile/ }).click();
  await answer;
}

async function figures(page: Page) {
  const xp = await page.getByText('XP', { exact: true }).locator('..').innerText();
  const golds = await page.getByText('gold medals won to date').locator('..').innerText();
  return { xp: Number(xp.replace(/\D/g, '')), golds: Number.parseInt(golds, 10) };
}

test('the profile and Home show what a quiz has just won', async ({ page, server }) => {
  await signIn(page, server);
  await openProfile(page);
  // No medals are shown until the answer is drawn.
  await expect.poll(async () => (await figures(page)).golds).toBeGreaterThan(0);
  const before = await figures(page);
  await button(page, 'Close').click();

  const loading = page.waitForResponse('**/Quizzes/get');
  await button(page, 'Aurevia Beam').click();
  await button(page, 'Go to the quiz').click();
  const { response }: QuizAnswer = await (await loading).json();
  await button(page, "Let's go!").click();
  await play(page, response.quizz.questions);
  await button(page, 'Validate the quiz').click();
  await expect(page.getByText('+100XP')).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'Close').click();

  await openProfile(page);
  await expect.poll(() => figures(page)).toEqual({ xp: before.xp + 100, golds: before.golds + 1 });
  await expect(page.getByRole('button', { name: 'Bull’s eye' })).toBeVisible();
  const ring = page.getByRole('progressbar').first();
  const level = (await ring.getAttribute('aria-label')) ?? '';
  await button(page, 'Close').click();
  await expect(ring).toHaveAccessibleName(level);
});

test('the profile leads to the shop, its people, trophies and level', async ({ page, server }) => {
  await signIn(page, server);
  await page.getByRole('button', { name: /^Profile/ }).click();
  await expect(button(page, /^Headphones/)).toBeVisible();
  await expectAccessible(page);

  await button(page, 'Flash').click();
  await expect(page.getByRole('heading', { name: 'Flash' })).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Close').click();

  await tab(page, 'My store').click();
  await page.getByRole('link', { name: 'See more' }).click();
  await tab(page, 'To Win').click();
  await expectAccessible(page);
  await button(page, 'Close').click();

  await expectAccessible(page);
  await button(page, 'Lucas Fontaine').click();
  await expect(tab(page, 'Their store')).toBeVisible();
  await expectAccessible(page);
});
