import type { keepScrollPosition as native } from './keepScrollPosition';

/**
 * A list that is covered while it still moves is told that it stands at its top, and would draw only
 * the rows there when it is seen again: it is told anew where it stands.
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
