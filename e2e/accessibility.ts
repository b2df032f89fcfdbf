import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

type Contrast = { fgColor?: string; bgColor?: string };

/** Fails with one line for each element that somebody could not read, reach or understand. */
export async function expectAccessible(page: Page) {
  const { violations } = await new AxeBuilder({ page })
    .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'])
    .analyze();
  const faults = violations.flatMap(({ id, help, nodes }) =>
    nodes.map(({ target, any }) => {
      const { fgColor, bgColor } = (any[0]?.data ?? {}) as Contrast;
      const pair = id === 'color-contrast' ? `${fgColor} on ${bgColor}` : '';
      return `${help}: ${target.join(' ')} ${pair}`.trim();
    }),
  );
  expect(faults).toEqual([]);
}
