import { useLayoutEffect, useRef } from 'react';
import type { useFitting as native } from './useFitting';

const SCALES = [0.94, 0.88, 0.82, 0.76, 0.7];

const overflows = (node: HTMLElement) =>
  node.scrollWidth > node.clientWidth || node.scrollHeight > node.clientHeight + 1;

/** A text too long even for the smallest size keeps its own and is cut: small and cut is no help. */
function shrink(node: HTMLElement) {
  if (!overflows(node)) return;
  const ownSize = node.style.fontSize;
  const full = Number.parseFloat(getComputedStyle(node).fontSize);
  for (const scale of SCALES) {
    node.style.fontSize = `${full * scale}px`;
    if (!overflows(node)) return;
  }
  node.style.fontSize = ownSize;
}

const refits = new Map<Element, (again?: boolean) => void>();
const observer = new ResizeObserver((entries) => {
  // In a frame of its own: a size changed in here would be reported as a loop.
  requestAnimationFrame(() => {
    for (const { target } of entries) refits.get(target)?.();
  });
});

// Texts are drawn before the app's fonts have arrived, in a face that may be narrower.
document.fonts.addEventListener('loadingdone', () => {
  for (const refit of refits.values()) refit(true);
});

/** Browsers can't fit a text to its box, so it is measured, and again when the box changes. */
export const useFitting: typeof native = (on, content) => {
  const ref = useRef<HTMLElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new content is a new width
  useLayoutEffect(() => {
    const node = ref.current;
    if (!on || !node) return;
    const ownSize = node.style.fontSize;
    let width = -1;
    function refit(again = false) {
      if (!node || (node.clientWidth === width && !again)) return;
      // Each write makes the browser measure the page anew, and a list draws many texts at once.
      if (node.style.fontSize !== ownSize) node.style.fontSize = ownSize;
      shrink(node);
      width = node.clientWidth;
    }
    refit();
    refits.set(node, refit);
    observer.observe(node);
    return () => {
      observer.unobserve(node);
      refits.delete(node);
      if (node.style.fontSize !== ownSize) node.style.fontSize = ownSize;
    };
  }, [on, content]);
  return { ref };
};
