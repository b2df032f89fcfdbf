/** Maps the app's number of each view to its element, and back. */
const elements = new Map<number, HTMLElement>();
const tags = new WeakMap<Element, number>();

export function remember(tag: number, element: HTMLElement) {
  elements.set(tag, element);
  tags.set(element, tag);
}

export const elementOf = (tag: number) => elements.get(tag);

/** Plain text gets no events itself: they go to the view around it. */
export function tagOf(element: Element): number | undefined {
  const view = element.closest('[data-view]');
  return view ? tags.get(view) : undefined;
}
