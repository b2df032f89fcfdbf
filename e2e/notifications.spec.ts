import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

test('a notification opens its target, counts as read and can be deleted', async ({
  page,
  server,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, server);
  const bell = page.getByRole('button', { name: /^Find all your notifications/ });
  await expect(bell).toHaveAccessibleName(/: 7$/);
  await bell.click();

  // This product isn't in the launch answer.
  const arrival = page.getByRole('button', { name: /Cafelia Milk Jug has arrived/ }).first();
  await arrival.scrollIntoViewIfNeeded();
  const unread = arrival.getByRole('img', { name: 'Unread' });
  await expect(unread).toBeVisible();
  await expectAccessible(page);
  const place = await arrival.boundingBox();
  const { y } = place ?? { y: 0 };
  // Dragging the card aside doesn't open it.
  for (const [from, to] of [
    [280, 150],
    [150, 280],
  ] as const) {
    await page.mouse.move(from, y + 50);
    await page.mouse.down();
    await page.mouse.move(to, y + 50, { steps: 5 });
    await page.mouse.up();
    await expect(page.getByRole('button', { name: 'Delete' })).toHaveCount(from > to ? 1 : 0);
  }
  await arrival.click();
  await expect(page.getByRole('heading', { name: 'Cafelia Milk Jug' })).toBeVisible();
  await page.goBack();
  await expect(unread).toHaveCount(0);
  expect(await arrival.boundingBox()).toEqual(place);

  const search = page.getByPlaceholder('Search news...');
  await search.fill('milk jug');
  await search.press('Enter');
  await expect(page.getByRole('button', { name: 'Show more' })).toHaveCount(1);
  await search.press('Tab');
  await expect(arrival).toBeFocused();
  await page.keyboard.press('Tab');
  for (const key of ['Enter', 'Tab', 'Enter', 'Enter']) await page.keyboard.press(key);
  // The focus moves on to Clear, or to Close if Clear hasn't appeared yet.
  const next = page.getByRole('button', { name: /^(Clear|Close)$/ });
  await expect(next.and(page.locator(':focus'))).toBeVisible();
  await expect(page.getByText('Nothing found')).toBeVisible();
  // Wait until the deleted card has faded out.
  await expect(page.getByText('Cafelia Milk Jug has arrived')).toHaveCount(0);
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(bell).toHaveAccessibleName(/: 6$/);
});

test('Back returns to the same position, even far down the list', async ({ page, server }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, server);
  await page.getByRole('button', { name: /^Find all your notifications/ }).click();
  const card = page.getByRole('button', { name: /The online shop has a new look/ }).first();
  await expect(async () => {
    await page.getByRole('button', { name: 'Show more' }).last().scrollIntoViewIfNeeded();
    await expect(card).toBeVisible({ timeout: 100 });
  }).toPass();
  await card.scrollIntoViewIfNeeded();
  for (const distance of [0, 10, 10]) {
    await card.evaluate((element, by) => {
      let list: Element | null = element;
      while (list && list.scrollTop === 0) list = list.parentElement;
      // From the second time on, the page opens before the list has stopped scrolling.
      list?.scrollBy(0, by);
      (element as HTMLElement).click();
    }, distance);
    await expect(card).toBeHidden();
    await page.waitForTimeout(300);
    await page.goBack();
    await expect(card).toBeInViewport();
  }
});
