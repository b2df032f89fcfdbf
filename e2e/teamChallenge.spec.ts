import type { Page } from '@playwright/test';
import type { QuizAnswer } from '../src/records/quiz.ts';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { loseAnswer } from './network.ts';
import { button, play } from './questions.ts';
import { signIn } from './signIn.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

async function openChallenges(page: Page) {
  await page.getByRole('tab', { name: 'Toolbox' }).click();
  await button(page, 'Challenge generator').click();
}

const choice = (page: Page, name: string) => page.getByRole('checkbox', { name }).last();

test('a manager can create a challenge after failed tries, and open its lessons', async ({
  page,
  server,
}) => {
  await signIn(page, server, 'nadia.benali@voltane.example');
  await openChallenges(page);
  await expect(page.getByText('All about computers')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Create a challenge').click();
  await page.getByRole('radio', { name: 'Learn a few lessons together' }).click();
  await expectAccessible(page);
  await button(page, 'Define the perimeter').click();
  await choice(page, 'TV & home cinema').click();
  await choice(page, 'Vista 43').click();
  await expectAccessible(page);
  await button(page, 'Configure your challenge').click();
  await page.getByLabel('A title').fill('Ready for Saturday');
  await page.getByLabel('A description').fill('Before the weekend rush.');
  await page.getByRole('radio').nth(1).click();
  await expectAccessible(page);
  // A double tap must not skip the review.
  await button(page, 'Validate your challenge').dblclick();
  await expect(page.getByText('By Nadia Benali')).toBeVisible();
  await expectAccessible(page);

  // Back goes one step at a time, and all entries are kept.
  await button(page, 'send your challenge').click({ trial: true });
  await button(page, 'Back').dblclick();
  await expect(page.getByLabel('A title')).toHaveValue('Ready for Saturday');
  await button(page, 'Validate your challenge').click({ trial: true });
  await page.goBack();
  await expect(choice(page, 'Vista 43')).toBeChecked();
  await button(page, 'Configure your challenge').click();
  await button(page, 'Validate your challenge').click();
  await button(page, 'send your challenge').click();
  await choice(page, 'All colleagues participate').click();
  await expectAccessible(page);

  const create = '/ChallengesTeam/create';
  const notice = page.getByRole('dialog').getByRole('button', { name: 'Close' });
  await server.next({ route: create, refuse: { code: 'KO', message: 'No' } });
  await button(page, 'To send').click();
  await notice.click();
  // The server creates the challenge, but its answer is lost.
  await loseAnswer(page, create);
  await expect(choice(page, 'Priya Raman')).toBeChecked();
  await button(page, 'To send').click();
  await notice.click();
  await button(page, 'To send').dblclick();
  await expect(page.getByText("It's all good !")).toBeVisible();
  await expectAccessible(page);
  expect((await server.log(create)).map(({ outcome }) => outcome)).toEqual([
    'prepared',
    'answered',
  ]);

  await button(page, 'Understood !').click();
  await expect(page.getByText('Once the challenge is in progress')).toBeVisible();
  await button(page, 'Ready for Saturday').click();
  await button(page, 'Vista 43').click();
  await expect(button(page, 'Go to the quiz')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Provisional classification')).toBeVisible();
});

test("a member appears in a challenge's ranking after playing its quiz", async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await openChallenges(page);
  await button(page, 'The big sound week').click();
  await expect(page.getByText('theo.lefevre')).toBeVisible();
  await expect(page.getByText('Camille Laurent')).toBeHidden();
  await expectAccessible(page);
  const loading = page.waitForResponse('**/Quizzes/get');
  await button(page, 'Mega Quiz - 10 Questions').click();
  const { response }: QuizAnswer = await (await loading).json();
  await play(page, response.quizz.questions);
  await button(page, 'Validate the quiz').click();
  await button(page, 'Go to the Ranking').click();
  await expect(page.getByText('Camille Laurent')).toBeVisible();
  await expect(page.getByText('Score : 10/10')).toBeVisible();
});
