import { device } from './app.ts';
import { elementOf } from './elements.ts';

type Asked = {
  method?: string;
  headers?: [string, string][];
  body: Uint8Array<ArrayBuffer> | null;
};

/** Provided by the test, see `e2e/phone.ts`. */
declare const disk: (...order: unknown[]) => Promise<unknown>;

const OFFLINE = 'phone is offline';

const isConnected = () => !sessionStorage.getItem(OFFLINE);

const network = () => {
  const is = isConnected();
  return { type: is ? 'wifi' : 'none', isConnected: is, isInternetReachable: is };
};

/** Switches the phone's connection, for restarts of the app too. This page itself stays online. */
export function setOffline(isOffline: boolean) {
  if (isOffline) sessionStorage.setItem(OFFLINE, 'yes');
  else sessionStorage.removeItem(OFFLINE);
  device('netInfo.networkStatusDidChange', network());
}

/** What the app can ask of its phone. */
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
  /** Sends the request to this page's server, whatever host the app names. */
  async request(url: string, { method, headers, body }: Asked) {
    if (!isConnected()) throw new Error('The phone is offline');
    const { pathname, search } = new URL(url);
    const answer = await fetch(pathname + search, { method, headers, body });
    const { status } = answer;
    return { status, url, headers: [...answer.headers], body: await answer.arrayBuffer() };
  },
  network,
  measure(tag: number) {
    const { x, y, width, height } = elementOf(tag)?.getBoundingClientRect() ?? new DOMRect();
    return [x, y, width, height];
  },
};
