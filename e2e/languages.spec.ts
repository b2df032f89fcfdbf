import { createRequire } from 'node:module';
import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';

const require = createRequire(import.meta.url);

/** Each language under a country where it is spoken. */
const languages = {
  en: 'en-GB',
  fr: 'fr-FR',
  nl: 'nl-NL',
  el: 'el-GR',
  es: 'es-ES',
  it: 'it-IT',
  ru: 'ru-RU',
  de: 'de-DE',
  zh: 'zh-CN',
  ja: 'ja-JP',
};

/** Runs in the page: what a member would see as a raw key, a leftover of a template, or cut off. */
function findFaults(): string[] {
  const faults: string[] = [];
  const raw = /\{\{|\}\}|&#?\w+;|\b[a-z]+(_\w+)+\b|undefined|\bnull\b/;
  const isShown = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  const pen = document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;

  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const { data, parentElement } = texts.currentNode as Text;
    if (!parentElement?.closest('#root, [role=dialog]') || !isShown(parentElement)) continue;
    if (raw.test(data)) faults.push(`raw: ${data}`);
    const range = document.createRange();
    range.selectNodeContents(texts.currentNode);
    const { left, right, top, bottom, width } = range.getBoundingClientRect();
    // The neighbours of a slide wait beside the screen.
    if (width === 0 || left >= innerWidth || right <= 0) continue;
    if (left < 0 || right > innerWidth) faults.push(`beyond the screen: ${data}`);
    for (let frame = parentElement; frame.parentElement; frame = frame.parentElement) {
      const { overflowX, overflowY, textOverflow } = getComputedStyle(frame);
      const box = frame.getBoundingClientRect();
      const isCut =
        (overflowX === 'hidden' && (left < box.left - 1 || right > box.right + 1)) ||
        (overflowY === 'hidden' && (top < box.top - 4 || bottom > box.bottom + 4));
      const isShortened = textOverflow === 'ellipsis' && frame.scrollWidth > frame.clientWidth;
      if (isCut || isShortened) {
        faults.push(`cut off: ${data}`);
        break;
      }
      if (overflowY === 'auto' || overflowY === 'scroll') break;
    }
  }
  for (const field of document.querySelectorAll<HTMLInputElement>('input[placeholder]')) {
    if (!isShown(field) || field.value) continue;
    const { paddingLeft, paddingRight } = getComputedStyle(field);
    pen.font = getComputedStyle(field, '::placeholder').font;
    const room =
      field.clientWidth - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight);
    if (raw.test(field.placeholder)) faults.push(`raw: ${field.placeholder}`);
    const wide = pen.measureText(field.placeholder).width;
    if (wide > room) faults.push(`cut off by ${Math.round(wide - room)}: ${field.placeholder}`);
  }
  return faults;
}

async function look(page: Page) {
  await page.evaluate(async () => {
    const moves = document
      .getAnimations()
      .filter(({ effect }) => effect?.getTiming().iterations === 1);
    await Promise.all([document.fonts.ready, ...moves.map(({ finished }) => finished)]);
  });
  return page.evaluate(findFaults);
}

for (const [language, locale] of Object.entries(languages)) {
  test.describe(language, () => {
    test.use({ locale, viewport: { width: 360, height: 640 } });

    test(`the sign-in road reads well in ${language}`, async ({ page, server }) => {
      const { default: t } = require(`../src/localization/texts/${language}.ts`);
      const faults: string[] = [];
      /** Waits for a step by its title, and reads it. */
      async function read(title: string) {
        await expect(page.getByRole('heading', { name: title, exact: true })).toBeInViewport({
          ratio: 1,
        });
        faults.push(...(await look(page)));
      }
      const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
      async function type(field: string, text: string) {
        await page.getByLabel(field).fill(text);
        await page.keyboard.press('Enter');
      }

      await page.goto('/');
      await expect(page.locator('html')).toHaveAttribute('lang', language);
      await read(t.onboarding_welcome_title);
      await press(t.onboarding_welcome_button);
      for (const slide of [1, 2, 3]) {
        const title = t[`onboarding_step_${slide}_title`];
        await page.getByRole('tab', { name: title, exact: true }).click();
        await read(title);
      }
      await press(t.onboarding_step_button);
      await read(t.auth_code_title);
      await type(t.auth_code_title, 'NOPE');
      await expect(page.getByText(t.auth_code_feedback)).toBeVisible();
      await read(t.auth_code_title);
      await type(t.auth_code_title, server.code);
      await read(t.auth_connection_title);
      await page.getByText(t.auth_connection_missing_password).click();
      await read(t.auth_password_title);
      await page.goBack();
      await page.getByText(t.auth_connection_sign_up).click();
      await read(t.auth_city_title);
      expect(faults).toEqual([]);
    });
  });
}
