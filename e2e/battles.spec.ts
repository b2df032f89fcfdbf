import type { BattleAnswer } from '../src/records/battle.ts';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { goOffline } from './goOffline.ts';
import { loseAnswer } from './network.ts';
import { testedPhone } from './phone.ts';
import { button, play } from './questions.ts';
import { signIn } from './signIn.ts';

// Colours that are still fading would fail the contrast check.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

test('a battle is won in three taps and five answers, even if the connection fails', async ({
  page,
  server,
}) => {
  await server.change({ battles_end: ['won'] });
  await signIn(page, server);
  await page.getByRole('tab', { name: 'Battles: 4' }).click();
  await expect(page.getByText('4 battles waiting for you!')).toBeVisible();
  await expectAccessible(page);

  // A double tap must not choose an opponent on the next page.
  await button(page, 'Challenge a player').dblclick();
  await expect(page.getByText('Agathe Rivière')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Agathe Rivière' }).last().click();
  await loseAnswer(page, '/Battles/create');
  await button(page, 'Send a battle !').click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  const opened = page.waitForResponse('**/Battles/getV2');
  await button(page, 'Send a battle !').click();
  const { response }: BattleAnswer = await (await opened).json();
  expect(await server.log('/Battles/create')).toHaveLength(1);
  await expectAccessible(page);
  await play(page, response.questions);
  // The page must not overflow, or a press scrolls it.
  const overhang = await page
    .getByRole('main')
    .evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight);
  expect(overhang).toBe(0);

  // The server receives the answers, but its response is lost.
  await loseAnswer(page, '/Battles/submit');
  await button(page, 'Validate the quiz').click();
  await expect(page.getByText('Your answers are kept.')).toBeVisible();
  await button(page, 'Try again').press('Enter');
  const praise = page.getByRole('heading', { name: 'Well done!' });
  await expect(praise).toBeVisible();
  // Browsers focus the heading for screen readers. Phones only announce it.
  if (!testedPhone) await expect(praise).toBeFocused();
  await expect(page.getByText('+ 20 XP')).toBeVisible();
  await expect(button(page, 'Send another battle to Agathe')).toBeVisible();
  await expectAccessible(page);

  await page.goBack();
  await expect(page.getByText('Choose your opponent')).toBeVisible();
});

test('a lost connection shows a picture, and the opponents load after reconnecting', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await page.getByRole('tab', { name: 'Battles: 4' }).click();
  await goOffline(page);
  await button(page, 'Challenge a player').click();
  await expect(button(page, 'Try again')).toBeVisible();
  const coffee = page.locator('img[src*="/2615."]');
  await expect
    .poll(() => coffee.evaluate((image) => (image as HTMLImageElement).naturalWidth))
    .toBeGreaterThan(0);
  await page.context().setOffline(false);
  await expect(page.getByText('Agathe Rivière')).toBeVisible();
});

test('a battle no longer counts as waiting once the member has played it', {
  tag: '@phones',
}, async ({ page, server }) => {
  await signIn(page, server);
  await page.getByRole('tab', { name: 'Battles: 4' }).click();
  await page.getByRole('button', { name: 'Inès Delacroix' }).last().click();
  await expect(page.getByText('Inès Delacroix challenged you!')).toBeVisible();
  await expect(page.getByRole('timer')).not.toHaveText('0 : 0 : 0 : 0');
  await expectAccessible(page);
  const opened = page.waitForResponse('**/Battles/getV2');
  await button(page, 'Send a battle !').click();
  const { response }: BattleAnswer = await (await opened).json();
  await play(page, response.questions);
  await button(page, 'Validate the quiz').click();
  await expect(page.getByText(/Be patient|Well done|Too bad/)).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Close').click();
  await expect(page.getByRole('tab', { name: 'Battles: 3' })).toBeVisible();
  await expect(page.getByText('3 battles waiting for you!')).toBeVisible();
});
