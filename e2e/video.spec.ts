import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { signIn } from './signIn.ts';

/** Opens one of the news of Home, which lie side by side. */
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

test('a video is watched by chapters, liked, and back at its start when it ends', async ({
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

test('a video that can not be had says so, and comes with the next try', async ({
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

test('of a bare address only the video shows', async ({ page, server }) => {
  await signIn(page, server);
  await openNews(page, 'Six seconds of silence');
  await page.getByRole('button', { name: 'Play' }).click();
  await expect.poll(() => position(page)).toBeGreaterThan(0);
  await expect(page.getByRole('switch')).toHaveCount(0);
  expect(await server.log('/Videos/get')).toEqual([]);
});
