import { expect, test } from './fixture.ts';
import { testedPhone } from './phone.ts';
import { answer, button } from './questions.ts';
import { openCompany } from './signIn.ts';

test.skip(Boolean(testedPhone), 'a phone shows the company’s page in its own browser');

const codeField = 'Your company access code';

test('a member signs in on the company’s own page', async ({ page, server }) => {
  await openCompany(page, 'ALTIVO');
  await page.getByRole('button', { name: 'Marius Bellecombe' }).click();
  await expect(page.getByRole('tab')).toHaveCount(5);
  expect(new URL(page.url()).search).toBe('');
  expect(await server.log('/Members/loginSSO')).toHaveLength(1);

  const openQuiz = async () => {
    await button(page, /^Kolm Ridge/).click();
    await button(page, 'Go to the quiz').click();
  };
  const asked = page.waitForResponse('**/Quizzes/get');
  await openQuiz();
  const { response } = await (await asked).json();
  await button(page, "Let's go!").click();
  await answer(page, response.quizz.questions[0]);
  await button(page, 'Validate your answer').click();
  await expect(page.getByText('Right answer').first()).toBeVisible();

  // After the session has ended, members log in on the company's page again.
  await server.change({ expire: 'marius.bellecombe@altivo.example' });
  await page.reload();
  await expect(page.getByText('You have been logged out')).toBeVisible();
  await button(page, 'Log in').click();
  await page.getByRole('button', { name: 'Marius Bellecombe' }).click();
  await openQuiz();
  await expect(button(page, 'Resume the quiz')).toBeVisible();
});

test('a new member completes their account', async ({ page }) => {
  await openCompany(page, 'ALTIVO');
  await page.getByRole('button', { name: 'Tess Arvet' }).click();
  await expect(page.getByRole('heading', { name: 'Choice of job' })).toBeVisible();
  // Back returns to the company's page, where somebody else can sign in.
  await page.context().setOffline(true);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('check your internet connection')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.context().setOffline(false);
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Tess Arvet' }).click();
  await expect(page.getByRole('heading', { name: 'Choice of job' })).toBeVisible();
  await page.getByRole('button', { name: 'Choose your position' }).click();
  await page.getByRole('radio', { name: 'Coach' }).click();
  const goOn = page.getByRole('button', { name: /^Next step/ });
  await goOn.click();
  await expect(page.getByRole('heading', { name: 'avatar' })).toBeVisible();
  await goOn.click();
  await page.getByRole('checkbox', { name: /Terms/ }).click();
  await page.getByRole('button', { name: 'Confirm your registration' }).click();
  await page.getByText('Skip this step').click();
  await expect(page.getByRole('tab')).toHaveCount(5);
});

test('a new member can go on if the company lists no jobs', async ({ page }) => {
  await page.route('**/Store/getV2', async (asked) => {
    const response = await asked.fetch();
    const answer = await response.json();
    answer.response.jobs = [];
    await asked.fulfill({ response, json: answer });
  });
  await openCompany(page, 'ALTIVO');
  await page.getByRole('button', { name: 'Tess Arvet' }).click();
  await page.getByRole('button', { name: /^Next step/ }).click();
  await expect(page.getByRole('heading', { name: 'avatar' })).toBeVisible();
});

test('Cancel returns to the company code', async ({ page, server }) => {
  await openCompany(page, 'ALTIVO');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByLabel(codeField)).toBeVisible();
  await expect(page.getByText('Invalid or non-existent login')).toBeHidden();
  expect(await server.log('/Members/loginSSO')).toHaveLength(0);
});

test("Back from the company's page returns to the open account", async ({ page }) => {
  await openCompany(page, 'ALTIVO');
  await button(page, 'Marius Bellecombe').click();
  await button(page, /^Profile/).click();
  await button(page, 'Switch accounts').click();
  await page.getByText('Log in with another account').click();
  await button(page, 'Tess Arvet').waitFor();
  await page.goBack();
  await expect(page.getByRole('tab')).toHaveCount(5);
});

test("an unfinished account doesn't keep others on the company's page", async ({
  page,
  server,
}) => {
  await openCompany(page, 'ALTIVO');
  await button(page, 'Marius Bellecombe').click();
  await expect(page.getByRole('tab')).toHaveCount(5);
  await server.change({ expire: 'marius.bellecombe@altivo.example' });
  await page.reload();
  await button(page, 'Log in').click();
  await button(page, 'Tess Arvet').click();
  await expect(page.getByRole('heading', { name: 'Choice of job' })).toBeVisible();
  await page.reload();
  await button(page, 'Close').click();
  await expect(page.getByLabel(codeField)).toBeVisible();
});

test('a refused sign-in shows an error and can be repeated', async ({ page, server }) => {
  await server.next({ route: '/Members/loginSSO', refuse: { code: 'KO', message: 'used' } });
  await openCompany(page, 'ALTIVO');
  await page.getByRole('button', { name: 'Marius Bellecombe' }).click();
  await expect(page.getByText('Invalid or non-existent login')).toBeVisible();
  await page.getByLabel(codeField).fill('ALTIVO');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Marius Bellecombe' }).click();
  await expect(page.getByRole('tab')).toHaveCount(5);
});

test("somebody else's link signs nobody in", async ({ page, server }) => {
  await openCompany(page, 'ALTIVO');
  await page.getByRole('button', { name: 'Marius Bellecombe' }).waitFor();
  await page.goto('/oauthredirect?code=theirs&state=guessed');
  await expect(page.getByLabel(codeField)).toBeVisible();
  expect(await server.log('/Members/loginSSO')).toHaveLength(0);
});
