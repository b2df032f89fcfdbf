/** Longer than nearly every script takes over poor Wi-Fi. */
const PATIENCE = 15_000;

/** With another `crossOrigin` a second try is a request of its own; else browsers await the first. */
function insert(address: string, crossOrigin: 'anonymous' | null): Promise<void> {
  const script = document.createElement('script');
  return new Promise<void>((resolve, reject) => {
    script.src = address;
    script.crossOrigin = crossOrigin;
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`${address} has not come`));
    document.head.append(script);
  }).finally(() => script.remove());
}

const pause = () => new Promise<'late'>((resolve) => setTimeout(resolve, PATIENCE, 'late'));

/**
 * Loads a screen's code in browsers, in the place of Expo's function. They set no limit to a request:
 * one that stalls when the phone changes its Wi-Fi would keep the page waiting for good.
 */
export async function fetchThenEvalAsync(address: string): Promise<void> {
  const first = insert(address, null);
  if ((await Promise.race([first, pause()])) !== 'late') return;
  const second = insert(address, 'anonymous');
  if ((await Promise.race([Promise.any([first, second]), pause()])) !== 'late') return;
  throw new Error(`${address} has stalled`);
}
