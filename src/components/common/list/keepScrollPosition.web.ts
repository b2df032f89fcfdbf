import type { keepScrollPosition as native } from './keepScrollPosition';

/**
 * If a page covers a list that is still scrolling, the list gets the position 0, and would later
 * draw only its first rows. Report the real position once the list is visible again.
 */
export const keepScrollPosition: typeof native = (list) => {
  const node = list?.getScrollableNode() as HTMLElement | undefined;
  if (!node) return () => {};
  let isCovered = false;
  const observer = new ResizeObserver(() => {
    const isSeenAgain = isCovered && node.clientHeight > 0;
    isCovered = node.clientHeight === 0;
    if (isSeenAgain) node.dispatchEvent(new Event('scroll'));
  });
  observer.observe(node);
  return () => observer.disconnect();
};
