import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

/**
 * Text and background colours that the design or a company fixes although their contrast is too
 * low, as 'text on background'. No other pair may fall short.
 */
const fixedPairs = new Set<string>([]);

type Contrast = { fgColor?: string; bgColor?: string };

/** Fails with one line for each element that somebody could not read, reach or understand. */
export async function expectAccessible(page: Page) {
  const { violations } = await new AxeBuilder({ page })
    .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'])
    .analyze();
  const faults = violations.flatMap(({ id, help, nodes }) =>
    nodes.flatMap(({ target, any }) => {
      const { fgColor, bgColor } = (any[0]?.data ?? {}) as Contrast;
      const pair = id === 'color-contrast' ? `${fgColor} on ${bgColor}` : '';
      return fixedPairs.has(pair) ? [] : [`${help}: ${target.join(' ')} ${pair}`.trim()];
    }),
  );
  expect(faults).toEqual([]);
}
