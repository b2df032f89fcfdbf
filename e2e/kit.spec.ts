import { test as base, expect, type Page } from '@playwright/test';
import { startDemo } from '../scripts/demoServer.ts';
import { webApp } from '../scripts/webApp.ts';
import { expectAccessible } from './accessibility.ts';

/** The gallery of all components is a build of its own: the app does not contain it. */
const test = base.extend<object, { gallery: string }>({
  gallery: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from this pattern
    async ({}, use) => {
      process.env.EXPO_PUBLIC_KIT = '1';
      const web = await webApp().finally(() => delete process.env.EXPO_PUBLIC_KIT);
      const server = await startDemo({ web });
      await use(server.url);
      server.stop();
    },
    { scope: 'worker', timeout: 180_000 },
  ],
});

// In one worker, so that the gallery is built once.
test.describe.configure({ mode: 'default' });

/** What reaches beyond the screen and can't be scrolled to. */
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

for (const name of ['buttons', 'texts', 'atoms', 'inputs', 'choices', 'molecules']) {
  test(`the kit's ${name} can be read, reached and understood`, async ({ page, gallery }) => {
    await page.setViewportSize({ width: 360, height: 740 });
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

test('a drop-down is used by keyboard alone', async ({ page, gallery }) => {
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
