/** The element of each view, by the number that the app knows it by, and back. */
const elements = new Map<number, HTMLElement>();
const tags = new WeakMap<Element, number>();

export function remember(tag: number, element: HTMLElement) {
  elements.set(tag, element);
  tags.set(element, tag);
}

export const elementOf = (tag: number) => elements.get(tag);

/** Nothing happens to a mere text, but to the view that it stands in. */
export function tagOf(element: Element): number | undefined {
  const view = element.closest('[data-view]');
  return view ? tags.get(view) : undefined;
}
