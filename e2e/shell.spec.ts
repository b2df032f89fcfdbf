import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { goOffline } from './goOffline.ts';
import { saveNoFiles } from './network.ts';
import { signIn } from './signIn.ts';

test('the saved app opens without a connection', { tag: '@phones' }, async ({ page, server }) => {
  await signIn(page, server);
  await expect(page.getByRole('heading', { name: 'New this week' })).toBeVisible();
  await goOffline(page);
  await page.reload();
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect(page.getByRole('heading', { name: 'New this week' })).toBeVisible();
});

test('the app opens without a connection when the browser has emptied its cache', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await goOffline(page);
  const browser = await page.context().newCDPSession(page);
  await browser.send('Network.clearBrowserCache');
  await page.reload();
  await page.getByRole('button', { name: /^Profile/ }).click();
  await expect(page.getByText('Log out')).toBeVisible();
  const letters = await page.evaluate(() => [...document.fonts].map(({ status }) => status));
  expect(letters).not.toContain('error');
});

test('a screen that fails to load offers Back and Try again', async ({ page, server }) => {
  await saveNoFiles(page);
  await signIn(page, server);
  const code = '**/ProfileHome-*.js';
  await page.route(code, (route) => route.abort());
  const open = () => page.getByRole('button', { name: /^Profile/ }).click();
  await open();
  await expect(page.getByRole('alert')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await open();
  await page.unroute(code);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Log out')).toBeVisible();
});

test('HTML entities in server texts become characters', async ({ page, server }) => {
  await page.route('**/Feeds/getListV3', async (route) => {
    const response = await route.fetch();
    const written =
      'Caf&eacute; &#38; th&#xe9; &lt;b&gt; &amp;eacute; &nosuchname; &copyright; &copy=2';
    const body = (await response.text()).replace('New this week', written);
    await route.fulfill({ response, body });
  });
  await signIn(page, server);
  const read = 'Café & thé <b> &eacute; &nosuchname; &copyright; &copy=2';
  await expect(page.getByRole('heading', { name: read })).toBeVisible();
});

/** Headings that are cut off, or split a word without a hyphen. */
const brokenHeadings = (page: Page) =>
  page.getByRole('heading').evaluateAll((headings) =>
    headings
      .filter((heading) => {
        if (heading.scrollWidth > heading.clientWidth + 1) return true;
        const range = document.createRange();
        const texts = document.createTreeWalker(heading, NodeFilter.SHOW_TEXT);
        for (let text = texts.nextNode(); text; text = texts.nextNode()) {
          for (const { index, 0: word } of (text.textContent ?? '').matchAll(/[^\s-]+/g)) {
            range.setStart(text, index);
            range.setEnd(text, index + word.length);
            if (new Set([...range.getClientRects()].map(({ top }) => top)).size > 1) return true;
          }
        }
        return false;
      })
      .map(({ textContent }) => textContent),
  );

test("headings aren't cut off on an enlarged page", async ({ page, server }) => {
  await page.setViewportSize({ width: 300, height: 650 });
  await signIn(page, server);
  await expect(page.getByRole('heading', { name: 'New this week' })).toBeVisible();
  expect(await brokenHeadings(page)).toEqual([]);
  await page.getByRole('button', { name: 'Find all your notifications' }).click();
  await expect(page.getByRole('heading', { name: 'Find all' })).toBeVisible();
  expect(await brokenHeadings(page)).toEqual([]);
  await page.getByRole('button', { name: 'Close' }).first().click();
  await page.getByRole('tab', { name: 'Toolbox' }).click();
  await expect(page.getByRole('heading', { name: 'Your toolbox' })).toBeVisible();
  expect(await brokenHeadings(page)).toEqual([]);
});

test('on a wide screen the app and its dialogs fill a centred column', async ({ page, server }) => {
  await signIn(page, server);
  await page.setViewportSize({ width: 1280, height: 800 });
  const more = page.getByRole('button', { name: 'Show more: Aurevia Beam' });
  await more.click();
  expect(await page.getByRole('dialog').boundingBox()).toMatchObject({ x: 380, width: 520 });
  await page.keyboard.press('Escape');
  await expect(more).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByText('Read the product sheet')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Sonelle Bar 300, Sonelle' })).toBeFocused();
  // The mouse wheel also scrolls the page from beside the column.
  const topOfNews = async () =>
    (await page.getByRole('heading', { name: 'New this week' }).boundingBox())?.y ?? 0;
  const before = await topOfNews();
  await page.mouse.move(100, 400);
  await page.mouse.wheel(0, 200);
  await expect.poll(topOfNews).toBe(before - 200);
  await page.getByRole('tab', { name: 'Battles' }).click();
  await page.getByRole('button', { name: 'Challenge a player' }).click();
  // Lists must calculate with the column's width, not the window's.
  const opponent = page.getByRole('button', { name: 'Agathe Rivière Voltane' });
  expect((await opponent.boundingBox())?.width).toBeGreaterThan(350);
});
