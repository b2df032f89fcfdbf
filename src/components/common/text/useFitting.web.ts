import { useLayoutEffect, useRef } from 'react';
import type { useFitting as native } from './useFitting';

const SCALES = [0.94, 0.88, 0.82, 0.76, 0.7];

const range = document.createRange();

/** Whether a text is too long by less than a pixel, which `scrollWidth` and `clientWidth` round off. */
function isCutByLess(node: HTMLElement) {
  if (getComputedStyle(node).whiteSpace !== 'nowrap') return false;
  range.selectNodeContents(node);
  return range.getBoundingClientRect().width > node.getBoundingClientRect().width + 0.01;
}

const overflows = (node: HTMLElement) =>
  node.scrollWidth > node.clientWidth ||
  node.scrollHeight > node.clientHeight + 1 ||
  isCutByLess(node);

interface Fitted {
  node: HTMLElement;
  ownSize: string;
  /** Width of the text's box when it was last fitted. */
  width: number;
}

const fitted = new Map<Element, Fitted>();
/** Texts measured before their font had loaded: they are fitted again once it has. */
const early = new Set<Fitted>();

/**
 * Fits all texts at once: each change between two measurements forces a new layout. A text too long
 * even for the smallest size keeps its own and is cut.
 */
function fit(texts: readonly Fitted[]) {
  for (const { node, ownSize } of texts) {
    if (node.style.fontSize !== ownSize) node.style.fontSize = ownSize;
  }
  let tooLong = texts
    .filter(({ node }) => overflows(node))
    .map(({ node, ownSize }) => {
      return { node, ownSize, size: Number.parseFloat(getComputedStyle(node).fontSize) };
    });
  for (const scale of SCALES) {
    for (const { node, size } of tooLong) node.style.fontSize = `${size * scale}px`;
    tooLong = tooLong.filter(({ node }) => overflows(node));
  }
  for (const { node, ownSize } of tooLong) node.style.fontSize = ownSize;
  for (const text of texts) text.width = text.node.clientWidth;
  // Measuring a text starts the download of missing fonts.
  if (document.fonts.status === 'loading') for (const text of texts) early.add(text);
}

let waiting: Fitted[] = [];

/** Fits texts that render together in one batch, before the browser paints them. */
function fitSoon(text: Fitted) {
  if (!waiting.length) {
    queueMicrotask(() => {
      const texts = waiting;
      waiting = [];
      fit(texts.filter(({ node }) => fitted.has(node)));
    });
  }
  waiting.push(text);
}

const observer = new ResizeObserver((entries) => {
  // Fit the texts in the next frame: if they resize here, browsers report a loop.
  requestAnimationFrame(() => {
    const texts = entries.flatMap(({ target }) => fitted.get(target) ?? []);
    fit(texts.filter(({ node, width }) => node.clientWidth !== width));
  });
});

document.fonts.addEventListener('loadingdone', () => {
  const texts = [...early].filter(({ node }) => fitted.has(node));
  early.clear();
  fit(texts);
});

/** Browsers can't fit a text to its box: measure it, and again when the box changes. */
export const useFitting: typeof native = (on, content) => {
  const ref = useRef<HTMLElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new content is a new width
  useLayoutEffect(() => {
    const node = ref.current;
    if (!on || !node) return;
    const text = { node, ownSize: node.style.fontSize, width: -1 };
    fitted.set(node, text);
    fitSoon(text);
    observer.observe(node);
    return () => {
      observer.unobserve(node);
      fitted.delete(node);
      if (node.style.fontSize !== text.ownSize) node.style.fontSize = text.ownSize;
    };
  }, [on, content]);
  return { ref };
};
