import type { FromApp, Props, View } from '../messages.ts';
import { fire } from './app.ts';
import { describe } from './describe.ts';
import { elementOf, remember } from './elements.ts';
import { styleOf } from './style.ts';

const isField = (name: string) => /TextInput/.test(name);
const isText = (name: string) => name === 'RCTRawText';

/** Reports the position and size of views to the app, mainly for its lists. */
const layouts = new ResizeObserver((entries) => {
  for (const { target } of entries) {
    const { offsetLeft, offsetTop, offsetWidth, offsetHeight } = target as HTMLElement;
    const layout = { x: offsetLeft, y: offsetTop, width: offsetWidth, height: offsetHeight };
    fire(target, 'topLayout', { layout });
  }
});

function create({ name, props }: View): HTMLElement {
  if (isText(name)) return document.createElement('span');
  const field = props.multiline ? 'textarea' : 'input';
  const element = document.createElement(isField(name) ? field : 'div');
  element.dataset.view = name;
  if (props.onLayout) layouts.observe(element);
  // An element can only have the focus once it is in the page.
  if (props.autoFocus) requestAnimationFrame(() => element.focus());
  return element;
}

/** Ignores the app's text if the member has typed more since. */
function fill(field: HTMLInputElement, { text, placeholder, mostRecentEventCount = 0 }: Props) {
  field.placeholder = String(placeholder ?? '');
  const isNewest = Number(mostRecentEventCount) >= Number(field.dataset.typings ?? 0);
  if (typeof text === 'string' && isNewest && field.value !== text) field.value = text;
}

function update(element: HTMLElement, { name, props }: View) {
  if (isText(name)) {
    element.textContent = String(props.text);
    return;
  }
  element.removeAttribute('style');
  Object.assign(element.style, styleOf(props));
  element.dataset.touch = String(props.pointerEvents ?? '');
  const isHidden = props.activityState === 0 || props.visible === false;
  // iOS notifies the app when a modal has closed.
  if (isHidden && !element.hidden) fire(element, 'topDismiss');
  element.hidden = isHidden;
  describe(element, name, props);
  if (isField(name)) fill(element as HTMLInputElement, props);
}

/** Moves only elements that are in the wrong place: moving one removes its focus. */
function place(parent: Element, children: HTMLElement[]) {
  for (const [index, child] of children.entries()) {
    const there = parent.children[index] ?? null;
    if (there !== child) parent.insertBefore(child, there);
  }
  while (parent.children.length > children.length) parent.lastElementChild?.remove();
}

const find = (tag: number) => elementOf(tag) as HTMLElement;

export function draw({ views, windows, isPageNew }: Extract<FromApp, { kind: 'draw' }>) {
  for (const view of views) {
    if (!elementOf(view.tag)) remember(view.tag, create(view));
    update(find(view.tag), view);
  }
  for (const { tag, name, children } of views) {
    if (!isText(name)) place(find(tag), children.map(find));
  }
  place(document.body, windows.map(find));
  if (isPageNew) document.body.classList.add('moving');
}
