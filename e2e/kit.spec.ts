import { expect, type Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { test } from './gallery.ts';
import { emulateKeyboard } from './keyboard.ts';
import { readCode } from './readCode.ts';

// In one worker, so that the gallery is built once.
test.describe.configure({ mode: 'default' });

/** Texts that extend beyond the screen and can't be scrolled to. */
function cutOff(page: Page) {
  return page.evaluate(() => {
    const scrolls = (element: Element | null): boolean =>
      element !== null &&
      (/auto|scroll/.test(getComputedStyle(element).overflowX) || scrolls(element.parentElement));
    return [...document.querySelectorAll('[dir="auto"], button, input')]
      .filter((element) => element.getBoundingClientRect().right > window.innerWidth + 1)
      .filter((element) => !scrolls(element.parentElement))
      .map((element) => element.textContent);
  });
}

const looks = [
  { company: 'none', texts: 'short' },
  { company: 'white', texts: 'long' },
  { company: 'shrill', texts: 'greek' },
];

const pages = [
  'buttons',
  'texts',
  'vocabulary',
  'atoms',
  'inputs',
  'choices',
  'molecules',
  'frame',
  'motion',
  'answers',
  'score',
  'learning',
  'questions',
  'members',
  'shared',
  'home',
];

for (const name of pages) {
  test(`the kit page "${name}" is accessible and fits the screen`, async ({ page, gallery }) => {
    // Tall enough for a whole page: only visible elements get a contrast check.
    await page.setViewportSize({ width: 360, height: 3200 });
    // Colours that are still fading would fail the contrast check.
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await page.goto(gallery);
    const choose = (option: string) =>
      page.getByRole('checkbox', { name: option, exact: true }).click();
    await choose(name);
    for (const { company, texts } of looks) {
      await choose(company);
      await choose(texts);
      expect(await cutOff(page)).toEqual([]);
      await expectAccessible(page);
    }
  });
}

test('a drop-down works with the keyboard alone', async ({ page, gallery }) => {
  await page.goto(gallery);
  await page.getByRole('checkbox', { name: 'choices' }).click();
  const control = page.getByRole('button', { name: 'Continue' }).first();
  await control.focus();
  await page.keyboard.press('Enter');
  const list = page.getByRole('dialog', { name: 'Continue' });
  await list.getByRole('radio', { name: 'Zoé Martin 2', exact: true }).focus();
  await page.keyboard.press('Enter');
  await expect(list).toBeHidden();
  await expect(page.getByRole('button', { name: 'Continue: Zoé Martin 2' })).toBeFocused();
});

test('a document can be paged and zoomed, and a broken file shows an error', async ({
  page,
  gallery,
}) => {
  await page.goto(gallery);
  await page.getByRole('checkbox', { name: 'shared' }).click();
  const shown = (number: number) =>
    page.getByRole('img', { name: new RegExp(`^${number}\\. Your answer`) });
  await expect(shown(1)).toBeInViewport();
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(shown(2)).toBeInViewport();
  await expect(page.getByText('2 / 4')).toBeVisible();
  // A document opens zoomed in: its text fills the width, without the margins.
  const width = async () => (await shown(2).boundingBox())?.width ?? 0;
  expect(await width()).toBeGreaterThan(350);
  await page.getByRole('button', { name: '100 %' }).click();
  await expect.poll(width).toBeLessThan(350);
  const before = await width();
  await page.getByRole('button', { name: '150 %' }).click();
  await expect.poll(width).toBeCloseTo(before * 1.5, 0);
  // After a rotation the same page is still shown.
  await page.setViewportSize({ width: 844, height: 390 });
  await expect.poll(width).toBeGreaterThan(before * 2);
  await expect(page.getByText('2 / 4')).toBeVisible();
  await expect(page.getByText('Oops, something went wrong')).toBeVisible();
});

test('only a picture becomes an avatar', async ({ page, gallery }) => {
  await page.goto(gallery);
  await page.getByRole('checkbox', { name: 'shared' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  const choices = page.getByRole('dialog', { name: 'From my library' });
  async function choose(name: string, mimeType: string, buffer: Buffer) {
    const chooser = page.waitForEvent('filechooser');
    await choices.getByRole('button', { name: 'From my library' }).click();
    await (await chooser).setFiles({ name, mimeType, buffer });
  }
  await choose('clip.mp4', 'video/mp4', Buffer.from('no picture'));
  await expect(choices.getByRole('alert')).toHaveText('Oops, something went wrong');
  await choose('face.png', 'image/png', await page.screenshot());
  await expect(choices).toBeHidden();
  await expect(page.locator('img[src^="data:image/jpeg"]')).toBeVisible();
});

test("the keyboard doesn't cover the field that it opens for", async ({ page, gallery }) => {
  const openKeyboard = await emulateKeyboard(page);
  await page.goto(gallery);
  await page.getByRole('checkbox', { name: 'frame' }).click();
  const field = page.getByLabel('4. Continue');
  await field.click();
  const frame = page.getByRole('main').filter({ has: field }).last();
  const room = await frame.boundingBox();
  await openKeyboard(500);
  const bottom = async () => {
    const box = await field.boundingBox();
    return box ? box.y + box.height : Number.POSITIVE_INFINITY;
  };
  await expect.poll(bottom).toBeLessThan((room?.y ?? 0) + 844 - 500);
});

test('a camera can read the QR code', async ({ page, gallery }) => {
  await page.goto(gallery);
  await page.getByRole('checkbox', { name: 'atoms' }).click();
  const code = page.getByRole('img', { name: 'Continue' });
  expect(await readCode(await code.screenshot())).toEqual(['https://quorvel.example/offer']);
});

test("an HTML text can't run scripts, and passes its links to the app", async ({
  page,
  gallery,
}) => {
  await page.goto(gallery);
  await page.getByRole('checkbox', { name: 'shared' }).click();
  const text = page.frameLocator('iframe').first();
  await text.getByRole('link', { name: 'Continue' }).click();
  await expect(page.getByText('https://quorvel.example/rank')).toBeVisible();
  expect(await page.title()).not.toBe('stolen');
});

test("a text is copied if the browser can't share it", async ({ page, gallery, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.goto(gallery);
  await page.getByRole('checkbox', { name: 'shared' }).click();
  await page.getByRole('button', { name: 'My lessons' }).click();
  await expect(page.getByRole('button', { name: '✓' })).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('Your answer was saved.');
});

test('a sheet that is pulled down closes', async ({ page, gallery }) => {
  await page.goto(gallery);
  await page.getByRole('checkbox', { name: 'choices' }).click();
  await page.getByRole('button', { name: 'Continue' }).first().click();
  const title = page.getByRole('dialog').getByRole('heading', { name: 'Continue' });
  async function pull(distance: number) {
    // `hover` waits until the sheet has stopped moving.
    await title.hover();
    const { x = 0, y = 0 } = (await title.boundingBox()) ?? {};
    await page.mouse.move(x + 5, y + 5);
    await page.mouse.down();
    await page.mouse.move(x + 5, y + distance, { steps: 10 });
    // Pause before letting go: a fast pull closes the sheet at any distance.
    await page.waitForTimeout(300);
    await page.mouse.up();
  }
  await pull(40);
  await expect(title).toBeVisible();
  await expectAccessible(page);
  await pull(200);
  await expect(title).toBeHidden();
});

test("finished animations don't restart when their page is shown again", async ({
  page,
  gallery,
}) => {
  await page.goto(gallery);
  await page.evaluate(() => {
    addEventListener('animationend', () => document.body.setAttribute('data-moved', ''));
  });
  await page.getByRole('checkbox', { name: 'questions' }).click();
  await expect(page.locator('[data-moved]')).toHaveCount(1);
  const moving = await page.evaluate(async () => {
    for (const display of ['none', '']) {
      document.body.style.display = display;
      await new Promise(requestAnimationFrame);
    }
    return document.getAnimations().filter(({ playState }) => playState === 'running').length;
  });
  expect(moving).toBe(0);
});
