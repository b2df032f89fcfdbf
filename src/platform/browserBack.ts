type Answer = () => void;

/** Handlers of Back, topmost last. */
let layers: readonly Answer[] = [];

// Browsers don't tell which way a move went, nor who asked for it: the calls themselves take note.
const { pushState, replaceState, go } = history;

/** The number of the entry that the browser is at. It stands in the entry, and outlives a reload. */
const reached = (): number => history.state?.place ?? 0;

/** The entry at which the app is: it does not hear of a Back that a layer answers. */
let place = reached();
/** The app itself walks the history, after it has closed a page. */
let isOwnMove = false;
/** The browser is on its way back to the app's entry, where the topmost layer will answer. */
let isReturning = false;

history.pushState = (state, ...rest) => {
  pushState.call(history, { ...state, place: reached() + 1 }, ...rest);
  place = reached();
  isReturning = false;
};

history.replaceState = (state, ...rest) => {
  replaceState.call(history, { ...state, place: reached() }, ...rest);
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
  // Whoever goes elsewhere meanwhile calls it off.
  void Promise.allSettled([committed, finished]);
}

history.go = (steps = 0) => {
  isOwnMove = true;
  walk(steps);
};

/** As Back does, whoever lies on top. */
export const answer = () => layers.at(-1)?.();

/**
 * Nobody can keep a browser from going back. So it is sent forward again before the navigation hears
 * of it, and only then the layer answers: it may open a page, which needs the right place. The
 * history stays as it is as long as nobody presses Back, and has no entries of layers to clear away.
 */
function onMove(event: PopStateEvent) {
  const isBack = !isOwnMove && reached() < place;
  isOwnMove = false;
  if (!isReturning && !(isBack && layers.length > 0)) {
    place = reached();
    return;
  }
  event.stopImmediatePropagation();
  isReturning = reached() !== place;
  if (isReturning) walk(place - reached());
  else answer();
}

window.addEventListener('popstate', onMove, { capture: true });

/**
 * Android's browsers ask a watcher before they go back. With it Back also closes what lies over the
 * first page, beneath which the history has nothing of ours.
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
    // Each is good for one Back.
    watcher.onclose = () => {
      watcher = undefined;
      answer();
      watch();
    };
  }
}

/** Has the browser's Back do this, and nothing else, until the layer is taken away again. */
export function addLayer(onBack: Answer): () => void {
  layers = [...layers, onBack];
  watch();
  return () => {
    layers = layers.filter((other) => other !== onBack);
    watch();
  };
}
