import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { saveNoFiles } from './network.ts';
import { answer } from './questions.ts';
import { signIn } from './signIn.ts';

test('the question of the day opens automatically, until it is answered', {
  tag: '@phones',
}, async ({ page, server }) => {
  await server.change({ daily_question: true });
  const asked = page.waitForResponse('**/Question/get');
  await signIn(page, server);
  const sheet = page.getByRole('dialog', { name: 'Question of the day' });
  await expect(sheet).toBeVisible();
  const { question, xp_earned } = (await (await asked).json()).response;
  await answer(page, question);
  await sheet.getByRole('button', { name: 'Validate your answer' }).click();
  await expect(sheet.getByText('Right answer').first()).toBeVisible();
  await expectAccessible(page);
  const next = sheet.getByRole('button', { name: 'Get my XP' });
  // The button ignores presses until the server has confirmed the answer.
  await expect(next).not.toHaveAttribute('aria-busy', 'true');
  await next.click();
  await expect(sheet.getByText(`+ ${xp_earned} XP`)).toBeVisible();
  await expectAccessible(page);
  await next.click();
  await expect(sheet).toBeHidden();

  await page.getByRole('tab', { name: 'Ranking' }).click();
  const again = page.waitForResponse('**/Question/get');
  await page.getByRole('tab', { name: 'Home' }).click();
  await again;
  await expect(sheet).toBeHidden();
});

test('a question whose code failed to load opens on the next visit to Home', async ({
  page,
  server,
}) => {
  await saveNoFiles(page);
  await server.change({ daily_question: true });
  const script = '**/DailyQuestionView-*.js';
  await page.route(script, (route) => route.abort());
  const lost = page.waitForEvent('requestfailed', (request) =>
    request.url().includes('DailyQuestionView'),
  );
  await signIn(page, server);
  await lost;
  await page.getByRole('tab', { name: 'Ranking' }).click();
  await page.unroute(script);
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByRole('dialog', { name: 'Question of the day' })).toBeVisible();
});
