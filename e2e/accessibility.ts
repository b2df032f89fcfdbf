import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';
import { system } from './phone.ts';

type Contrast = { fgColor?: string; bgColor?: string };

/** Colours that the design fixes, one on the other, although they are hard to read. */
const FIXED = ['#ffc700 on #7600ff', '#fc1d7b on #ffffff', '#ffffff on #da5757'];

/** High enough for a whole page: the contrast of what is scrolled away is not examined. */
const HEIGHT = 3000;

/** Shows the page whole for as long as it is looked at, and leaves it as it was. */
async function whole<Found>(page: Page, look: () => Promise<Found>): Promise<Found> {
  const size = page.viewportSize();
  if (!size || size.height >= HEIGHT) return look();
  const places = await page.evaluateHandle(() =>
    [...document.querySelectorAll('*')]
      .filter(({ scrollTop }) => scrollTop > 0)
      .map((element) => ({ element, top: element.scrollTop })),
  );
  await page.setViewportSize({ ...size, height: HEIGHT });
  const found = await look();
  await page.setViewportSize(size);
  await places.evaluate((scrolled) => {
    for (const { element, top } of scrolled) element.scrollTop = top;
  });
  return found;
}

/** One line for each element that somebody could not read, reach or understand. */
async function findFaults(page: Page) {
  const { violations } = await whole(page, () =>
    new AxeBuilder({ page })
      .options({ resultTypes: ['violations'] })
      // Otherwise each look opens a page of its own to sum up what it found.
      .setLegacyMode()
      .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'])
      .analyze(),
  );
  return violations.flatMap(({ id, help, nodes }) =>
    nodes.flatMap(({ target, any }) => {
      const { fgColor, bgColor } = (any[0]?.data ?? {}) as Contrast;
      const pair = id === 'color-contrast' ? `${fgColor} on ${bgColor}` : '';
      return FIXED.includes(pair) ? [] : `${help}: ${target.join(' ')} ${pair}`.trim();
    }),
  );
}

/** Fails when the page has such elements. */
export async function expectAccessible(page: Page) {
  // A phone's colours and places are not shown.
  if (system) return;
  if ((await findFaults(page)).length === 0) return;
  // What fades has other colours on its way: only what stays is a fault.
  await page.waitForTimeout(1000);
  expect(await findFaults(page)).toEqual([]);
}
