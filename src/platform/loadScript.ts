/** After this time in ms a download has probably stalled: nearly every script is faster on slow Wi-Fi. */
const STALLED = 15_000;

/** Time limit in ms for the second download. */
const TIMEOUT = 45_000;

function insert(address: string, crossOrigin: 'anonymous' | null): Promise<void> {
  const script = document.createElement('script');
  return new Promise<void>((resolve, reject) => {
    script.src = address;
    script.crossOrigin = crossOrigin;
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`${address} could not be loaded`));
    document.head.append(script);
  }).finally(() => script.remove());
}

/**
 * A second request for the same file normally waits for the first one, even if that never ends.
 * `reload` bypasses the browser's cache and fills it; a changed `crossOrigin` makes the script read
 * from there.
 */
async function insertAgain(address: string): Promise<void> {
  // Safari 15 has no `AbortSignal.timeout`.
  const signal = AbortSignal.timeout?.(TIMEOUT) ?? null;
  const answer = await fetch(address, { cache: 'reload', signal });
  await answer.blob();
  await insert(address, 'anonymous');
}

/** Files that were requested before. */
const known = new Set<string>();

const pause = () => new Promise<'late'>((resolve) => setTimeout(resolve, STALLED, 'late'));

/**
 * Loads a screen's code in browsers; replaces Expo's function, which has no timeout. A request may
 * stall for ever when the phone changes its Wi-Fi.
 */
export async function fetchThenEvalAsync(address: string): Promise<void> {
  // The browser may have stored an error page under this name.
  if (known.has(address)) return insertAgain(address);
  known.add(address);
  const first = insert(address, null);
  if ((await Promise.race([first, pause()])) !== 'late') return;
  const second = insertAgain(address);
  await Promise.race([first.catch(() => second), second]);
}
