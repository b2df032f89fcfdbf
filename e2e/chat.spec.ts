import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

test('the assistant answers after a failed try, and a restart keeps the chat', async ({
  page,
  server,
}) => {
  const open = async () => {
    await page.getByRole('tab').nth(4).click();
    await page.getByRole('button', { name: 'Brivo' }).click();
  };
  await signIn(page, server);
  await open();
  const field = page.getByRole('textbox', { name: 'Type a message...' });
  await expect(field).toBeFocused();
  await server.next({ route: '/Chatbot/prompt', fail: 500 });
  await page.keyboard.type('Which headphones are good for travelling?');
  await page.keyboard.press('Enter');
  await expect(page.getByText('our server has a problem')).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Try again' }).click();
  const answer = page.getByText(/Sonelle Calm 2, 249 €.*trouser pocket\.$/s);
  await expect(answer).toBeInViewport();
  await expectAccessible(page);

  await page.reload();
  await open();
  // The answer is typed out again: a tap shows all of it at once.
  await page.getByLabel(/^I would reach for this one/).click();
  expect(await answer.isVisible()).toBe(true);
});
