type Handler = () => void;

/** Handlers of Back, topmost last. */
let layers: readonly Handler[] = [];

// `popstate` tells neither direction nor cause: replace these calls, to keep track of both.
const { pushState, replaceState, go } = history;

/** Number of the browser's current history entry, saved in the entry to survive a reload. */
const currentEntry = (): number => history.state?.place ?? 0;

/** Number of the entry that the app shows. A Back that a layer handles doesn't change it. */
let shownEntry = currentEntry();
/** The app itself has called `history.go`, after closing a page. */
let isOwnMove = false;
/** The browser is returning to the app's entry; then the topmost layer handles Back. */
let isReturning = false;

history.pushState = (state, ...rest) => {
  pushState.call(history, { ...state, place: currentEntry() + 1 }, ...rest);
  shownEntry = currentEntry();
  isReturning = false;
};

history.replaceState = (state, ...rest) => {
  replaceState.call(history, { ...state, place: currentEntry() }, ...rest);
};

/** Steps between the app's own entries; `history.go` may only move an iframe. */
function walk(steps: number) {
  const { navigation } = window as Partial<Window>;
  const at = navigation?.currentEntry?.index ?? -1;
  const entry = at < 0 ? undefined : navigation?.entries()[at + steps];
  if (!navigation || !entry) {
    go.call(history, steps);
    return;
  }
  const { committed, finished } = navigation.traverseTo(entry.key);
  // Both promises reject if another navigation interrupts this one.
  void Promise.allSettled([committed, finished]);
}

history.go = (steps = 0) => {
  isOwnMove = true;
  walk(steps);
};

/** Calls the topmost layer's handler, as Back does. */
export const handleBack = () => layers.at(-1)?.();

/**
 * A browser's Back can't be cancelled. If a layer is open, go forward again before React Navigation
 * notices, and only then call the layer: it may open a page, which needs the right entry. So layers
 * need no history entries of their own.
 */
function onMove(event: PopStateEvent) {
  const isBack = !isOwnMove && currentEntry() < shownEntry;
  isOwnMove = false;
  if (!isReturning && !(isBack && layers.length > 0)) {
    shownEntry = currentEntry();
    return;
  }
  event.stopImmediatePropagation();
  isReturning = currentEntry() !== shownEntry;
  if (isReturning) walk(shownEntry - currentEntry());
  else handleBack();
}

window.addEventListener('popstate', onMove, { capture: true });

/**
 * Lets Back close a layer on the first page, where the history has no earlier entry of ours.
 * Android's browsers ask a `CloseWatcher` before they go back.
 */
const canWatch = 'CloseWatcher' in window && /Android/.test(navigator.userAgent);
let watcher: CloseWatcher | undefined;

function watch() {
  if (!canWatch) return;
  if (layers.length === 0) {
    watcher?.destroy();
    watcher = undefined;
  } else if (!watcher) {
    watcher = new CloseWatcher();
    // A watcher handles only one Back.
    watcher.onclose = () => {
      watcher = undefined;
      handleBack();
      watch();
    };
  }
}

/** Makes the browser's Back call only `onBack`, until the returned function removes the layer. */
export function addLayer(onBack: Handler): () => void {
  layers = [...layers, onBack];
  watch();
  return () => {
    layers = layers.filter((other) => other !== onBack);
    watch();
  };
}
