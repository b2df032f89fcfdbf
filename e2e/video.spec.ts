import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

/** Scrolls sideways through the news on Home, and opens one. */
async function openNews(page: Page, name: string) {
  const news = page.getByRole('button', { name });
  const first = page.getByRole('button', { name: 'Meet Robi' });
  await first.scrollIntoViewIfNeeded();
  await first.hover();
  await expect(async () => {
    await page.mouse.wheel(400, 0);
    await expect(news).toBeInViewport({ timeout: 200 });
  }).toPass();
  await news.click();
}

const position = (page: Page) =>
  page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime);

test('a video has chapters and likes, and returns to its start when it ends', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await openNews(page, 'Three photos, one phone sold');
  const play = page.getByRole('button', { name: 'Play', exact: true });
  await expect(play).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: '00:06 - 00:09' }).click();
  await expect.poll(() => position(page)).toBeGreaterThanOrEqual(6);
  await expect(page.getByText('00:06', { exact: true })).toBeVisible();
  await play.click();
  await expect(page.getByText('00:00', { exact: true })).toBeVisible();
  await expect(play).toBeVisible();
  expect(await position(page)).toBe(0);

  const like = page.getByRole('switch', { name: 'like' });
  const likes = Number.parseInt(await like.innerText(), 10);
  await server.next({ route: '/VideosLikes/create', fail: 500 });
  await like.click();
  await expect(page.getByText('our server has a problem')).toBeVisible();
  await like.click();
  await expect(like).toHaveText(`${likes + 1} likes`);
  await expect(like).toBeChecked();
});

test("a video that doesn't load shows an error and can be tried again", async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await server.next({ route: '/Videos/get', fail: 500 });
  await openNews(page, 'Three photos, one phone sold');
  await expect(page.getByText('our server has a problem')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('heading', { name: 'Pixaro One' })).toBeVisible();
});

test('a plain video address opens the video without likes', async ({ page, server }) => {
  await signIn(page, server);
  await openNews(page, 'Six seconds of silence');
  await page.getByRole('button', { name: 'Play' }).click();
  await expect.poll(() => position(page)).toBeGreaterThan(0);
  await expect(page.getByRole('switch')).toHaveCount(0);
  expect(await server.log('/Videos/get')).toEqual([]);
});
