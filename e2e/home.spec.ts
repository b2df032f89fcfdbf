import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { goOffline } from './goOffline.ts';
import { holdRequest, waitUntilDrawn } from './network.ts';
import { signIn } from './signIn.ts';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });

/** Vertical position of the first heading, where a touch opens nothing. */
const UNPRESSED = 565;

/** A finger that can stay on the screen, unlike Playwright's `tap`. */
async function finger(page: Page) {
  const session = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: 200, y }],
    });
  return {
    down: (y: number) => send('touchStart', y),
    async move(from: number, to: number) {
      for (let step = 1; step <= 10; step += 1) {
        await send('touchMove', from + ((to - from) * step) / 10);
      }
    },
    up: () => send('touchEnd'),
  };
}

test("the saved feed appears at once, and a newer one doesn't replace it during a touch", async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await expect(heading(page, 'New this week')).toBeVisible();
  await expectAccessible(page);
  await heading(page, 'News from Voltane').scrollIntoViewIfNeeded();
  await expectAccessible(page);

  await server.change({ feed_blocks: 1 });
  const answer = await holdRequest(page, '/Feeds/getListV3');
  const asked = page.waitForRequest('**/Feeds/getListV3');
  await page.reload({ waitUntil: 'commit' });
  await expect(heading(page, 'New this week')).toBeVisible();
  const tile = await page.getByRole('button', { name: 'Aurevia Vista 75' }).first().boundingBox();
  const touch = await finger(page);
  await touch.down((tile?.y ?? 0) + 20);
  answer();
  await waitUntilDrawn(page, await asked);
  await touch.up();
  await expect(page.getByRole('tab')).toHaveCount(0);
  await expect(page.getByText('Aurevia Vista 75').first()).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect(heading(page, 'New this week')).toBeHidden();
});

test('Back returns to the same position, even at the end of the feed', async ({ page, server }) => {
  // Keep the notice open for a minute: busy machines need longer than its 4.5 seconds.
  await page.addInitScript(() => {
    const wait = setTimeout;
    const longer = (run: () => void, ms?: number) => wait(run, ms === 4500 ? 60_000 : ms);
    Object.assign(window, { setTimeout: longer });
  });
  await signIn(page, server);
  // The notice closes automatically, so let it open only at the end of the feed.
  await server.change({ notices_seen: false });
  const answer = await holdRequest(page, '/Home/launchV2');
  await page.reload({ waitUntil: 'commit' });
  const survey = page.getByRole('button', { name: 'You have sold it for a week' }).first();
  await expect(async () => {
    await page.mouse.move(200, 300);
    await page.mouse.wheel(0, 2000);
    await expect(survey).toBeInViewport({ ratio: 1, timeout: 300 });
  }).toPass();
  answer();
  // The feed gets extra space at its end, so that the notice covers nothing.
  await expect(page.getByText('A new lesson is here')).toBeInViewport({ ratio: 1 });
  await page.mouse.wheel(0, 2000);
  await survey.hover();
  const before = await survey.evaluate((element: HTMLElement) => {
    const { y } = element.getBoundingClientRect();
    element.click();
    return y;
  });
  await expect(page.getByRole('tab')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect.poll(async () => (await survey.boundingBox())?.y).toBe(before);
});

test('a lesson opens offline, even if none was opened before', {
  tag: '@phones',
}, async ({ page, server }) => {
  await signIn(page, server);
  const tile = page.getByRole('button', { name: 'Aurevia Beam' }).first();
  await expect(tile).toBeVisible();
  await goOffline(page);
  await tile.click();
  await expect(heading(page, 'Aurevia Beam')).toBeVisible();
});

test('a removed lesson never appears at the next start', {
  tag: '@phones',
}, async ({ page, server }) => {
  await signIn(page, server);
  const menu = 'Show more: Aurevia Vista 55';
  await page.getByRole('button', { name: menu }).click();
  await page.getByRole('button', { name: 'Remove from section', exact: true }).click();
  await page.getByRole('button', { name: 'Remove', exact: true }).click();
  await expect(page.getByRole('button', { name: menu })).toHaveCount(0);
  await page.addInitScript((name) => {
    const look = () => document.querySelector(`[aria-label="${name}"]`) && performance.mark(name);
    new MutationObserver(look).observe(document, { childList: true, subtree: true });
  }, menu);
  await page.reload();
  await expect(page.getByRole('button', { name: /^Show more/ }).first()).toBeVisible();
  expect(await page.evaluate((name) => performance.getEntriesByName(name).length, menu)).toBe(0);
});

test('pulling down refreshes the feed, or says that the device is offline', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await expect(heading(page, 'New this week')).toBeVisible();
  const touch = await finger(page);
  const disc = page.getByRole('progressbar', { name: 'Loading' });
  async function pull() {
    await touch.down(UNPRESSED);
    await touch.move(UNPRESSED, 800);
    await touch.up();
  }

  await server.change({ feed_blocks: 2 });
  await pull();
  await expect(heading(page, 'New this week')).toBeHidden();
  await expect(disc).toHaveCount(0);

  await page.context().setOffline(true);
  await pull();
  await expect(page.getByRole('main').getByText('Loss of Internet connection')).toBeVisible();
  await expect(disc).toHaveCount(0);
  await expect(heading(page, 'Pick up where you left off')).toBeVisible();
});

test('the carousel advances automatically, with muted video, until the tab is left', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  const slide = (name: string) => page.getByRole('button', { name });
  await expect(slide('Mornings, reinvented')).toBeInViewport();
  await expect(slide('Hear the difference')).toBeInViewport({ ratio: 0.9 });
  const video = page.locator('video');
  await expect
    .poll(() => video.evaluate((node: HTMLVideoElement) => node.muted && node.currentTime > 0))
    .toBe(true);
  // The video must fill the slide: shown whole, it would have thin black edges.
  await expect(video).toHaveCSS('object-fit', 'cover');
  await page.getByRole('tab', { name: 'Ranking' }).click();
  await expect(video).toHaveCount(0);
});

test("the carousel moves on from a video that doesn't load", async ({ page, server }) => {
  await page.route('**/*.m3u8', (route) => route.abort());
  await signIn(page, server);
  await expect(page.getByRole('button', { name: 'Hear the difference' })).toBeInViewport({
    ratio: 0.9,
  });
  await expect(page.getByRole('button', { name: 'Mornings, reinvented' })).toBeInViewport({
    ratio: 0.9,
  });
});

test("a picture that doesn't load is replaced by its title until the connection is back", async ({
  page,
  server,
}) => {
  await page.route('**/media/**', (route) => route.abort());
  await signIn(page, server);
  const poster = page.getByRole('button', { name: 'Mornings, reinvented' });
  await expect(poster).toHaveText('Mornings, reinvented');
  const broken = () =>
    page
      .locator('img')
      .evaluateAll(
        (nodes) => nodes.filter((node) => (node as HTMLImageElement).naturalWidth === 0).length,
      );
  await expect.poll(broken).toBe(0);

  await page.context().setOffline(true);
  await page.unroute('**/media/**');
  await page.context().setOffline(false);
  await expect(poster).toHaveText('');
});
