import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { findTextFaults } from './reading.ts';
import { signIn } from './signIn.ts';

test('a ranking fills a tall screen, can be filtered, and leads to past rankings', {
  tag: '@phones',
}, async ({ page, server }) => {
  await page.setViewportSize({ width: 390, height: 1400 });
  await signIn(page, server);
  await page.getByRole('tab', { name: 'Ranking' }).click();
  await expect(page.getByText('# 28', { exact: true }).first()).toBeInViewport();
  // The server sends this row with the second page.
  await expect(page.getByText('# 14', { exact: true })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('tab', { name: 'My store' }).click();
  await expect(page.getByRole('button', { name: /Elias Haas.*1st/ })).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Current week' }).click();
  await page.getByRole('checkbox', { name: 'Advise & conclude' }).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('button', { name: 'Advise & conclude - All brands' })).toBeVisible();

  await page.getByRole('tab', { name: 'individual' }).click();
  await page.getByRole('link', { name: 'See all' }).click();
  await page.getByRole('tab', { name: 'Archived' }).click();
  await page.getByRole('button', { name: 'Coffee masters' }).click();
  await expect(page.getByRole('img', { name: 'Coffee masters' })).toBeVisible();
  await expect(page.getByRole('main').getByText('# 1', { exact: true })).toBeVisible();
  await expectAccessible(page);
});

test('a company can replace the ranking with a link to its own page', async ({ page, server }) => {
  // At this width the title is too long by a fraction of a pixel.
  await page.setViewportSize({ width: 360, height: 640 });
  await signIn(page, { ...server, code: 'FOUGERE' }, 'basile.fougere@fougere.example');
  await page.getByRole('tab').nth(3).click();
  const link = page.getByRole('link', { name: 'See the ranking' });
  await expect(link).toBeVisible();
  expect(await findTextFaults(page)).toEqual([]);
  await expectAccessible(page);
  const opened = page.waitForEvent('popup');
  await link.click();
  expect((await opened).url()).toContain('/media/');
});

test("the member's own row doesn't cover the row with the focus", async ({ page, server }) => {
  await signIn(page, server);
  await page.getByRole('tab', { name: 'Ranking' }).click();
  const row = page.getByRole('button', { name: /^Mei Chen/ });
  await row.focus();
  await page.keyboard.press('Tab');
  const next = page.getByRole('button', { name: /^Lina Kovač/ });
  await expect(next).toBeFocused();
  const own = await page
    .getByRole('button', { name: /^Camille Laurent/ })
    .last()
    .boundingBox();
  const bottom = async () => {
    const { y, height } = (await next.boundingBox()) ?? { y: 0, height: 0 };
    return y + height;
  };
  await expect.poll(bottom).toBeLessThan(own?.y ?? 0);
});
