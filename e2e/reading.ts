import type { Page } from '@playwright/test';

/** Runs in the page: finds raw keys and templates, cut-off texts and split words. */
function textFaults(): string[] {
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
    // Skip the slides to the left and right of the screen.
    if (width === 0 || left >= innerWidth || right <= 0) continue;
    for (const { index, 0: word } of data.matchAll(
      /[\p{Script=Latin}\p{Script=Greek}\p{Script=Cyrillic}]+/gu,
    )) {
      range.setStart(texts.currentNode, index);
      range.setEnd(texts.currentNode, index + word.length);
      const lines = [...range.getClientRects()].map((line) => Math.round(line.top));
      if (new Set(lines).size > 1) faults.push(`broken: ${word} in ${data}`);
    }
    let isSlide = false;
    for (let frame = parentElement; frame.parentElement; frame = frame.parentElement) {
      const { overflowX, overflowY, textOverflow, whiteSpace } = getComputedStyle(frame);
      const box = frame.getBoundingClientRect();
      const isCut =
        (overflowX === 'hidden' && (left < box.left - 1 || right > box.right + 1)) ||
        (overflowY === 'hidden' && (top < box.top - 4 || bottom > box.bottom + 4));
      // An overflow of less than half a pixel also cuts the text, but is lost in rounded widths.
      const isLonger = whiteSpace === 'nowrap' && width > box.width + 0.01;
      const isShortened =
        textOverflow === 'ellipsis' && (frame.scrollWidth > frame.clientWidth || isLonger);
      if (isCut || isShortened) {
        faults.push(`cut off: ${data}`);
        break;
      }
      isSlide ||= /auto|scroll/.test(overflowX);
      if (isSlide || /auto|scroll/.test(overflowY)) break;
    }
    if (!isSlide && (left < 0 || right > innerWidth)) faults.push(`beyond the screen: ${data}`);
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

/** Waits for animations to end, then returns the faults of all visible texts. */
export async function findTextFaults(page: Page) {
  await page.evaluate(async () => {
    const moves = document
      .getAnimations()
      .filter(
        ({ effect, playState }) => playState === 'running' && effect?.getTiming().iterations === 1,
      );
    // The promise rejects if an animated element is removed.
    await Promise.allSettled([document.fonts.ready, ...moves.map(({ finished }) => finished)]);
  });
  return page.evaluate(textFaults);
}
