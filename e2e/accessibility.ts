import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';
import { testedPhone } from './phone.ts';

type Contrast = { fgColor?: string; bgColor?: string };

/** Colour pairs that the design prescribes, although their contrast is too low. */
const PRESCRIBED_PAIRS = ['#ffc700 on #7600ff', '#fc1d7b on #ffffff', '#ffffff on #da5757'];

/** Tall enough for a whole page: only visible elements get a contrast check. */
const HEIGHT = 3000;

/** Runs a check on the whole page, then restores its height and scroll positions. */
async function onWholePage<Found>(page: Page, check: () => Promise<Found>): Promise<Found> {
  const size = page.viewportSize();
  if (!size || size.height >= HEIGHT) return check();
  const places = await page.evaluateHandle(() =>
    [...document.querySelectorAll('*')]
      .filter(({ scrollTop }) => scrollTop > 0)
      .map((element) => ({ element, top: element.scrollTop })),
  );
  await page.setViewportSize({ ...size, height: HEIGHT });
  const found = await check();
  await page.setViewportSize(size);
  await places.evaluate((scrolled) => {
    for (const { element, top } of scrolled) element.scrollTop = top;
  });
  return found;
}

/** Accessibility faults, one line for each element. */
async function findAccessibilityFaults(page: Page) {
  const { violations } = await onWholePage(page, () =>
    new AxeBuilder({ page })
      .options({ resultTypes: ['violations'] })
      // Otherwise each check opens an extra page to combine its results.
      .setLegacyMode()
      .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'])
      .analyze(),
  );
  return violations.flatMap(({ id, help, nodes }) =>
    nodes.flatMap(({ target, any }) => {
      const { fgColor, bgColor } = (any[0]?.data ?? {}) as Contrast;
      const pair = id === 'color-contrast' ? `${fgColor} on ${bgColor}` : '';
      return PRESCRIBED_PAIRS.includes(pair) ? [] : `${help}: ${target.join(' ')} ${pair}`.trim();
    }),
  );
}

export async function expectAccessible(page: Page) {
  // Phone tests don't show real colours and positions.
  if (testedPhone) return;
  if ((await findAccessibilityFaults(page)).length === 0) return;
  // Colours may still be fading: only faults that remain count.
  await page.waitForTimeout(1000);
  expect(await findAccessibilityFaults(page)).toEqual([]);
}
