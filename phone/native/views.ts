import type { Props, View } from '../messages.ts';
import { ask, tell } from './page.ts';

/** React's node of a view. It is never changed, only replaced. */
type Node = { tag: number; name: string; props: Props; handle: object; children: Node[] };

let nodes = new Map<number, Node>();
let parents = new Map<number, Node>();
let pages = '';
let dispatch: (handle: object, type: string, event: object) => void;

export function fire(tag: number, type: string, event: object) {
  const node = nodes.get(tag);
  if (node) dispatch(node.handle, type, { target: tag, ...event });
}

/** Drops functions, which can't be sent to the page. */
const sendable = (props: Props): Props => JSON.parse(JSON.stringify(props));

const tagsOf = (children: Node[]) => children.map(({ tag }) => tag);

/** Longer than a new page ignores taps, see `navigation/IgnoreEarlyTaps.tsx`. */
const REST_MS = 450;

const after = (pause: number) => new Promise((resolve) => setTimeout(resolve, pause));

let resting: Promise<void> | undefined;

/** Tells the screen when a new page accepts taps. Until then, the screen is `moving`. */
async function rest(page: string) {
  await after(0);
  await after(REST_MS);
  if (page === pages) tell({ kind: 'rest' });
}

/** Resolves once the app has finished drawing and its newest page accepts taps. */
export async function untilSettled() {
  let last: typeof resting;
  do {
    last = resting;
    await after(0);
    await last;
  } while (last !== resting);
}

const isModal = ({ name }: Node) => /ModalHostView$/.test(name);

function show(root: Node[]) {
  const before = nodes;
  const views: View[] = [];
  // Each modal is a window of its own, wherever the app renders it.
  const windows = tagsOf(root);
  const open: number[] = [];
  nodes = new Map();
  parents = new Map();
  function walk(node: Node) {
    const { tag, name, props, children } = node;
    nodes.set(tag, node);
    if (before.get(tag) !== node) {
      const within = children.filter((child) => !isModal(child));
      views.push({ tag, name, props: sendable(props), children: tagsOf(within) });
    }
    if (isModal(node)) windows.push(tag);
    if (name === 'RNSScreenStack') open.push(...tagsOf(children));
    for (const child of children) {
      parents.set(child.tag, node);
      walk(child);
    }
  }
  root.forEach(walk);
  const isPageNew = pages !== open.join();
  pages = open.join();
  tell({ kind: 'draw', views, windows, isPageNew });
  if (isPageNew) resting = rest(pages);
}

/** React's renderer calls these. After a clone without children, it appends the new ones. */
export const fabric = {
  createNode: (
    tag: number,
    name: string,
    _: number,
    props: Props | null,
    handle: object,
  ): Node => ({
    tag,
    name,
    props: props ?? {},
    handle,
    children: [],
  }),
  cloneNodeWithNewProps: (node: Node, props: Props): Node => ({
    ...node,
    props: { ...node.props, ...props },
  }),
  cloneNodeWithNewChildren: (node: Node): Node => ({ ...node, children: [] }),
  cloneNodeWithNewChildrenAndProps: (node: Node, props: Props): Node => ({
    ...node,
    props: { ...node.props, ...props },
    children: [],
  }),
  appendChild: (parent: Node, child: Node) => void parent.children.push(child),
  createChildSet: (): Node[] => [],
  appendChildToSet: (set: Node[], child: Node) => void set.push(child),
  completeRoot: (_root: number, set: Node[]) => show(set),
  registerEventHandler(handler: typeof dispatch) {
    dispatch = handler;
  },
  dispatchCommand: ({ tag }: Node, name: string, args: unknown[]) =>
    tell({ kind: 'command', tag, name, args }),
  setIsJSResponder() {},
  sendAccessibilityEvent() {},
  unstable_getCurrentEventPriority: () => fabric.unstable_DefaultEventPriority,
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268435456,
};

function pathOf(tag: number): number[] {
  const parent = parents.get(tag);
  return parent ? [...pathOf(parent.tag), tag] : [tag];
}

/** The numbers of the DOM's own `compareDocumentPosition`. */
const DISCONNECTED = 1;
const BEFORE = 2;
const AFTER = 4;
const AROUND = 10;
const INSIDE = 20;

/** React uses this tree to pass events from a view to its parents. */
export const dom = {
  getParentNode: ({ tag }: Node) => parents.get(tag)?.handle ?? null,
  getChildNodes: ({ tag }: Node) => nodes.get(tag)?.children.map(({ handle }) => handle) ?? [],
  isConnected: ({ tag }: Node) => nodes.has(tag),
  compareDocumentPosition({ tag: one }: Node, { tag: other }: Node) {
    if (one === other) return 0;
    if (!nodes.has(one) || !nodes.has(other)) return DISCONNECTED;
    if (pathOf(other).includes(one)) return INSIDE;
    if (pathOf(one).includes(other)) return AROUND;
    const order = [...nodes.keys()];
    return order.indexOf(one) < order.indexOf(other) ? AFTER : BEFORE;
  },
  linkRootNode: (tag: number, handle: object) => ({ tag: -tag, handle }),
  async measure({ tag }: Node, done: (...frame: number[]) => void) {
    const [x = 0, y = 0, width = 0, height = 0] = await ask<number[]>('measure', tag);
    done(0, 0, width, height, x, y);
  },
  async measureInWindow({ tag }: Node, done: (...frame: number[]) => void) {
    done(...(await ask<number[]>('measure', tag)));
  },
};
