import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, type Server, test } from './fixture.ts';
import { signIn } from './signIn.ts';

declare global {
  interface Window {
    hasty: (string | null)[];
  }
}

/** Records cards that can be pressed as soon as they appear: a double tap would skip them. */
function noteHastyCards() {
  window.hasty = [];
  const known = new Set<Element>();
  const look = () => {
    for (const card of document.querySelectorAll('[role=dialog]')) {
      if (known.has(card)) continue;
      known.add(card);
      const button = card.querySelector('[role=button], button');
      if (!button || getComputedStyle(button).pointerEvents === 'none') continue;
      window.hasty.push(card.getAttribute('aria-label'));
    }
  };
  new MutationObserver(look).observe(document, { childList: true, subtree: true });
}

async function signInFirst(page: Page, server: Server) {
  await page.route('**/Members/loginV2', async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    answer.response.first_login = true;
    await route.fulfill({ response, json: answer });
  });
  await signIn(page, server);
}

test('the tour can go back, keeps the focus off the page behind it, and ends with Escape', async ({
  page,
  server,
}) => {
  await signInFirst(page, server);
  const card = (name: string) => page.getByRole('dialog', { name });
  await card('Home').getByRole('button', { name: 'I understand' }).click();
  await expect(card('Lessons')).toBeFocused();
  await page.goBack();
  await expect(card('Home')).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByRole('tab', { name: 'Toolbox' })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(card('Home').getByRole('button', { name: 'I understand' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a new member sees the tour once', async ({ page, server }) => {
  await signInFirst(page, server);
  await page.evaluate(noteHastyCards);
  for (const place of ['Home', 'Lessons', 'Battles', 'Ranking', 'Toolbox', 'Profile']) {
    const card = page.getByRole('dialog', { name: place });
    await expect(card).toBeFocused();
    if (place === 'Home') await expectAccessible(page);
    if (place === 'Lessons') {
      const upright = page.viewportSize();
      await page.setViewportSize({ width: 640, height: 360 });
      await expect(card.getByRole('button', { name: 'Close' })).toBeInViewport({ ratio: 1 });
      if (upright) await page.setViewportSize(upright);
    }
    await card.getByRole('button', { name: 'I understand' }).click();
  }
  // The tour ends on the Home page.
  await expect(page.getByRole('button', { name: 'Find all your notifications' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await page.evaluate(() => window.hasty)).toEqual([]);
  await page.reload();
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
