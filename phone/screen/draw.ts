import type { FromApp, Props, View } from '../messages.ts';
import { fire } from './app.ts';
import { describe } from './describe.ts';
import { elementOf, remember } from './elements.ts';
import { styleOf } from './style.ts';

const isField = (name: string) => /TextInput/.test(name);
const isText = (name: string) => name === 'RCTRawText';

/** Phones tell the app where its views stand, for lists above all. */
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
  // Once it is in the page.
  if (props.autoFocus) requestAnimationFrame(() => element.focus());
  return element;
}

/** The app's text counts only if it knows of all that was typed. */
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
  // An iPhone tells when a modal has gone.
  if (isHidden && !element.hidden) fire(element, 'topDismiss');
  element.hidden = isHidden;
  describe(element, name, props);
  if (isField(name)) fill(element as HTMLInputElement, props);
}

/** Moves only what stands elsewhere: an element that is taken out loses its focus. */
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
