import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

test('links in a news text open pages of the app, and Back returns to the text', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await page.getByRole('button', { name: 'Six shops. One trophy.' }).click();
  const text = page.frameLocator('iframe');
  await expect(text.getByRole('heading', { name: 'The shop cup is on' })).toBeVisible();
  await expectAccessible(page);
  await page.setViewportSize({ width: 390, height: 360 });
  await text.getByRole('link', { name: 'how the places are found' }).click();
  await expect(text.getByRole('heading', { name: 'How the places are found' })).toBeInViewport();
  await text.getByRole('link', { name: 'what to learn first' }).click();
  await expect(page.getByRole('searchbox').or(page.getByRole('textbox')).first()).toBeVisible();
  await page.goBack();
  await expect(text.getByRole('heading', { name: 'The shop cup is on' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  // The carousel must not restart. With a longer timeout this would pass even if it did.
  const first = page.getByRole('button', { name: 'Mornings, reinvented' });
  await expect(first).not.toBeInViewport({ timeout: 800 });
});

test('a page lists all news, and opens them', async ({ page, server }) => {
  await signIn(page, server);
  const heading = page.getByRole('heading', { name: 'News from Voltane' });
  await heading.scrollIntoViewIfNeeded();
  await page.getByText('See all').first().click();
  const news = page.getByRole('button', { name: 'Back to campus' }).last();
  await expect(news).toBeInViewport();
  await expectAccessible(page);
  await news.click();
  await expect(page.getByRole('heading', { name: 'Back to campus' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Oktiv Air 14' }).last()).toBeVisible();
});
