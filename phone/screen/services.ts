import { elementOf } from './elements.ts';

type Asked = {
  method?: string;
  headers?: [string, string][];
  body: Uint8Array<ArrayBuffer> | null;
};

/** What the test hands to the page, see `e2e/phone.ts`. */
declare const disk: (...order: unknown[]) => Promise<unknown>;

/** What the app asks of its phone. */
export const services = {
  disk: (...order: unknown[]) => disk(...order),
  oldKeys: () => Object.keys(localStorage),
  oldTexts: (keys: string[]) => keys.map((key) => [key, localStorage.getItem(key)]),
  forget(keys: string[]) {
    for (const key of keys) localStorage.removeItem(key);
  },
  secret(key: string, value?: string) {
    if (value !== undefined) sessionStorage.setItem(key, value);
    return sessionStorage.getItem(key);
  },
  /** The server that the app knows is the one that this page comes from. */
  async request(url: string, { method, headers, body }: Asked) {
    const { pathname, search } = new URL(url);
    const answer = await fetch(pathname + search, { method, headers, body });
    const { status } = answer;
    return { status, url, headers: [...answer.headers], body: await answer.arrayBuffer() };
  },
  network: () => ({
    type: 'wifi',
    isConnected: navigator.onLine,
    isInternetReachable: navigator.onLine,
  }),
  measure(tag: number) {
    const { x, y, width, height } = elementOf(tag)?.getBoundingClientRect() ?? new DOMRect();
    return [x, y, width, height];
  },
};
