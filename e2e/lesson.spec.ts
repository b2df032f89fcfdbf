import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { holdRequest, waitUntilDrawn } from './network.ts';
import { signIn } from './signIn.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Opens a product's lesson from the Lessons tab. */
async function openLesson(page: Page, category: string, product: string) {
  await page.getByRole('tab').nth(1).click();
  await button(page, category).click();
  await button(page, product).click();
  await expect(page.getByRole('heading', { name: product, level: 1 })).toBeVisible();
}

const video = (page: Page) =>
  page
    .locator('video')
    .evaluate((node: HTMLVideoElement) => ({ muted: node.muted, runs: node.currentTime > 0 }));

test("a lesson's video starts muted, and has buttons for its sound and full screen", async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await openLesson(page, 'TV & home cinema', 'Aurevia Vista 55');
  await expect.poll(() => video(page)).toEqual({ muted: true, runs: true });
  await expectAccessible(page);

  await button(page, 'Turn the sound on').click();
  expect(await video(page)).toEqual({ muted: false, runs: true });
  await button(page, 'Full screen').press('Enter');
  await expect(button(page, 'Leave full screen')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(button(page, /^Full screen/)).toBeFocused();
  await expect(button(page, 'Turn the sound off')).toBeVisible();
});

test('a video fills the window without full screen, and pauses under other pages', async ({
  page,
  server,
}) => {
  await page.addInitScript(() => {
    Element.prototype.requestFullscreen = () => Promise.reject(new TypeError('no press'));
  });
  await signIn(page, server);
  await openLesson(page, 'TV & home cinema', 'Aurevia Vista 55');
  // The button may be hidden by now: the focus shows it again.
  await button(page, 'Full screen').press('Enter');
  await expect
    .poll(() => page.locator('video').evaluate((node) => node.getBoundingClientRect().height))
    .toBe(844);
  await page.keyboard.press('Escape');
  await expect(button(page, 'Leave full screen')).toBeHidden();

  await page.getByRole('link', { name: 'Related documents' }).click();
  await expect
    .poll(() => page.locator('video').evaluate((node: HTMLVideoElement) => node.paused))
    .toBe(true);
});

test('a like or pin that fails shows an error and is undone', {
  tag: '@phones',
}, async ({ page, server }) => {
  await signIn(page, server);
  await openLesson(page, 'TV & home cinema', 'Aurevia Vista 55');
  await server.next({ route: '/LessonsLikes/create', fail: 500 });
  await page.getByRole('switch', { name: '9 likes' }).click();
  await expect(page.getByText('our server has a problem')).toBeVisible();
  await page.getByRole('switch', { name: '9 likes', checked: false }).click();
  await expect(page.getByRole('switch', { name: '10 likes', checked: true })).toBeVisible();
  await expect(page.getByText('our server has a problem')).toBeHidden();

  await server.next({ route: '/LessonsTodos/create', refuse: { code: 'KO', message: 'no' } });
  await page.getByRole('switch', { name: 'Pin' }).click();
  await expect(page.getByText('something went wrong')).toBeVisible();
  await page.getByRole('switch', { name: 'Pin', checked: false }).click();
  await expect(page.getByRole('switch', { name: 'Pinned', checked: true })).toBeVisible();
});

test("a late answer doesn't change another product's page", async ({ page, server }) => {
  await signIn(page, server);
  const late = ['/Products/getListV2', '/Lessons/getListV2'];
  for (const route of late) await server.next({ route, delay: 2500 });
  const asked = Promise.all(late.map((route) => page.waitForRequest(`**${route}`)));
  await openLesson(page, 'Phones & tablets', 'Pixaro Pulse');
  await button(page, 'Back').last().click();
  // This product has no lesson, so neither a video nor a quiz.
  await button(page, 'Pixaro One Max').click();
  await expect(page.getByRole('heading', { name: 'Pixaro One Max' })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Camera' })).toBeVisible();
  for (const request of await asked) await waitUntilDrawn(page, request);
  await expect(page.getByRole('heading', { name: 'Pixaro One Max' })).toBeVisible();
  await expect(page.locator('video')).toHaveCount(0);
  await expect(button(page, 'Go to the quiz')).toHaveCount(0);
});

test('a page never shrinks while its product loads', async ({ page, server }) => {
  await signIn(page, server);
  const answer = await holdRequest(page, '/Products/getListV2');
  await openLesson(page, 'TV & home cinema', 'Aurevia Vista 55');
  const title = page.getByRole('heading', { name: 'Aurevia Vista 55', level: 1 });
  const heights = await title.evaluateHandle((node) => {
    let content: Element = node;
    while (content.parentElement && getComputedStyle(content.parentElement).overflowY !== 'auto') {
      content = content.parentElement;
    }
    const seen = [content.scrollHeight];
    new ResizeObserver(() => seen.push(content.scrollHeight)).observe(content);
    return seen;
  });
  answer();
  await expect(page.getByRole('tab', { name: 'Sound' })).toBeVisible();
  const seen = await heights.jsonValue();
  expect(seen.length).toBeGreaterThan(1);
  expect(seen).toEqual(seen.toSorted((one, other) => one - other));
});

test('a video that shrank on scrolling stays small after a visit to the quiz', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await openLesson(page, 'TV & home cinema', 'Aurevia Vista 55');
  const height = async () => (await page.locator('video').boundingBox())?.height;
  await expect.poll(height).toBeGreaterThan(300);
  await button(page, 'Go to the quiz').evaluate((quiz: HTMLElement) => {
    addEventListener('scroll', () => setTimeout(() => quiz.click(), 30), {
      capture: true,
      once: true,
    });
  });
  await page.getByRole('tab', { name: 'Sound' }).scrollIntoViewIfNeeded();
  await expect(button(page, "Let's go!")).toBeVisible();
  // Pages report their scroll position shortly after they have stopped.
  await page.waitForTimeout(200);
  await page.goBack();
  await expect(button(page, 'Go to the quiz')).toBeVisible();
  expect(await height()).toBeLessThan(250);
});

test('documents open in the app, and can be downloaded', async ({ page, server }) => {
  await signIn(page, server);
  await page.getByRole('tab').nth(1).click();
  await button(page, 'Headphones & speakers').click();
  await button(page, 'The quiet home').click();
  await page.getByRole('link', { name: 'Related documents' }).click();
  await expect(page.getByText('switched on')).toBeVisible();
  await expectAccessible(page);
  const link = page.getByRole('link', { name: 'To keep in your pocket' });
  await link.press('Enter');
  await expect(page.getByRole('main', { name: 'To keep in your pocket' })).toBeFocused();
  const file = page.waitForEvent('download');
  await button(page, 'Share').click();
  expect((await file).suggestedFilename()).toBe('To keep in your pocket.pdf');

  await page.route('**/media/paper/**', (route) => route.fulfill({ status: 404 }));
  await button(page, 'Share').click();
  await expect(page.getByRole('dialog')).toContainText('something went wrong');
  await button(page, 'Close').click();
  await button(page, 'Back').press('Enter');
  await expect(link).toBeFocused();
});

test("a loading portrait video doesn't move the page, and has its full height next time", async ({
  page,
  server,
}) => {
  const release = await holdRequest(page, '/*.m3u8');
  await signIn(page, server);
  await openLesson(page, 'Headphones & speakers', 'Sonelle Calm 2');
  const title = page.getByRole('heading', { name: 'Sonelle Calm 2', level: 1 });
  const top = async () => Math.round((await title.boundingBox())?.y ?? 0);
  let first = 0;
  // Wait until the page has stopped moving.
  await expect(async () => {
    const before = first;
    first = await top();
    expect(first).toBe(before);
  }).toPass({ intervals: [300] });
  release();
  await expect.poll(() => video(page)).toMatchObject({ runs: true });
  expect(await top()).toBe(first);

  await button(page, 'Back').click();
  await expect(title).toBeHidden();
  await button(page, 'Sonelle Calm 2').click();
  await expect.poll(top).toBeGreaterThan(first + 50);
});
