import type { Locator, Page } from '@playwright/test';
import type { QuizAnswer } from '../src/records/quiz.ts';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { button, play } from './questions.ts';
import { signIn } from './signIn.ts';

/** Opens the rules of a quiz from Home. */
async function openQuiz(page: Page) {
  await button(page, 'Aurevia Beam').click();
  await button(page, 'Go to the quiz').click();
}

// Without animations, a question only waits for its button.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

test('a quiz earns its medal despite a restart, a server error and a lost connection', {
  tag: '@phones',
}, async ({ page, server }) => {
  await signIn(page, server);
  const loading = page.waitForResponse('**/Quizzes/get');
  await openQuiz(page);
  const { response }: QuizAnswer = await (await loading).json();
  const { questions } = response.quizz;
  expect(new Set(questions.map(({ type }) => type)).size).toBe(6);
  await expectAccessible(page);
  await button(page, "Let's go!").click();
  const half = questions.length / 2;
  await play(page, questions.slice(0, half));

  await page.reload();
  await server.next({ route: '/Quizzes/get', fail: 503 });
  await openQuiz(page);
  await button(page, 'Resume the quiz').click();
  await expect(page.getByText('Right answer').first()).toBeVisible();
  await button(page, 'Next question').click();
  await play(page, questions.slice(half));
  await expectAccessible(page);

  await page.context().setOffline(true);
  await button(page, 'Validate the quiz').click();
  await expect(page.getByText('Your answers are kept.')).toBeVisible();
  await page.context().setOffline(false);
  await button(page, 'Close').click();
  await button(page, 'Validate the quiz').dblclick();
  await expect(page.getByText('+100XP')).toBeVisible();
  await expectAccessible(page);
  expect(await server.log('/Quizzes/submit')).toHaveLength(1);

  await button(page, 'Close').click();
  await expect(page.getByRole('img', { name: 'Gold medal' }).last()).toBeVisible();
});

test('the last visible answer can be tapped, and a missed answer scrolls into view', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  // Enough answers that the first and the last are never visible together.
  await page.route('**/Quizzes/get', async (route) => {
    const answer = await route.fetch();
    const body: QuizAnswer = await answer.json();
    const answers = Array.from({ length: 16 }, (_, idanswer) => ({
      idanswer,
      answer: `Answer ${idanswer}`,
      picture: null,
    }));
    const correction = { answers: [0] };
    Object.assign(body.response.quizz.questions[0] as object, { answers, correction });
    await route.fulfill({ response: answer, json: body });
  });
  await openQuiz(page);
  await button(page, "Let's go!").click();
  const answers = page.getByRole('checkbox');
  const chosen = page.getByRole('checkbox', { checked: true });
  const right = page.getByRole('checkbox', { name: /^Answer 0\b/ });
  const top = async (answer: Locator) => (await answer.boundingBox())?.y ?? 0;
  const aboveButton = 844 - 60 - 62;

  await answers.first().click({ trial: true });
  // The first tap makes a button appear there: the second one must not press it.
  await page.mouse.dblclick(195, 844 - 30);
  await expect(chosen).toHaveCount(1);
  await expect.poll(() => top(chosen)).toBeLessThan(aboveButton);
  await expect(page.getByText(/(Right|Wrong) answer/)).toHaveCount(0);

  await chosen.click();
  await ((await top(right)) > 500 ? answers.first() : answers.last()).click();
  await button(page, 'Validate your answer').click({ trial: true });
  await button(page, 'Validate your answer').press('Enter');
  // A second Enter must not skip the correction.
  await page.keyboard.press('Enter');
  await expect(right).toBeInViewport({ ratio: 1 });
  await expect.poll(() => top(right)).toBeLessThan(aboveButton);
});

test('Back leaves the lesson after its quiz was closed', { tag: '@phones' }, async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await page.getByRole('tab', { name: 'Lessons' }).click();
  await button(page, 'Computers').click();
  await button(page, 'Oktiv Air 14').click();
  await button(page, 'Go to the quiz').click();
  await button(page, "Let's go!").click();
  // The second tap must not press anything on the lesson.
  await button(page, 'Close').dblclick();
  const lesson = page.getByRole('heading', { name: 'Oktiv Air 14', level: 1 });
  await expect(lesson).toBeVisible();
  await page.goBack();
  await expect(lesson).toBeHidden();
});
