import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

const words = 'Put them on the customer, then play a train.';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Writes a review, but doesn't publish it. */
async function write(page: Page, stars: number, text: string) {
  await page.getByRole('radio', { name: `${stars} out of 5` }).click();
  await button(page, 'Add a comment').click();
  await expect(page.getByRole('heading', { name: 'Leave a comment' })).toBeFocused();
  await page.getByRole('textbox').fill(text);
}

async function pullAside(page: Page, text: string) {
  // `hover` waits until the row has stopped moving.
  await page.getByText(text).hover();
  const { x = 0, y = 0 } = (await page.getByText(text).boundingBox()) ?? {};
  await page.mouse.move(x + 120, y + 5);
  await page.mouse.down();
  await page.mouse.move(x, y + 5, { steps: 10 });
  await page.mouse.up();
}

test('a review survives a lost connection, and can only be published once', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await page.getByRole('tab', { name: 'Lessons' }).click();
  await button(page, /^Look for/).click();
  await page.getByRole('textbox').fill('calm 2');
  await button(page, /Sonelle Calm 2/).click();
  await button(page, '28 See the reviews').click();
  await expect(page.getByText('28 scores')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Leave a review').click();
  await write(page, 4, words);
  await page.context().setOffline(true);
  await button(page, 'Publish your review').click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await expect(page.getByRole('textbox')).toHaveValue(words);
  await expectAccessible(page);
  await page.context().setOffline(false);
  await button(page, 'Publish your review').click();
  await expect(page.getByText('Sent!')).toBeVisible();
  await expect(page.getByText('29 scores')).toBeVisible();
  // Back skips the editor, which could publish the review again.
  await page.goBack();
  await expect(button(page, '29 See the reviews')).toBeVisible();
});

test('a member can edit and delete their own review', async ({ page, server }) => {
  await signIn(page, server);
  await button(page, /What do your customers say/)
    .first()
    .click();
  await expect(page.getByText('This product has no comments')).toBeVisible();
  await button(page, 'Leave a review').click();
  await write(page, 4, words);
  await button(page, 'Publish your review').click();

  await button(page, 'Show more').click();
  await expectAccessible(page);
  await button(page, 'Edit').click();
  await write(page, 5, `${words} Twice.`);
  await button(page, 'Publish your review').click();
  await expect(page.getByText('Saved!')).toBeVisible();
  await expect(page.getByText(`${words} Twice.`)).toBeVisible();

  await pullAside(page, words);
  await button(page, 'Delete').click();
  await button(page, 'Delete. Yes ?').click();
  await expect(page.getByText('Deleted')).toBeVisible();
  await expect(page.getByText(words)).toBeHidden();
  await expect(button(page, 'Leave a review')).toBeVisible();
});
