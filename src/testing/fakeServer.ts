import type { Storage, Stored, StoredKey } from '@/platform/storage';
import { RequestFailure } from '@/services/failure';
import type { Http } from '@/services/http';
import { type Body, decodeTexts } from '@/services/wire';

/** Storage in memory. Tests can read its keys in `held`, and the state's pieces in `saved`. */
export function fakeStorage(initial: Partial<Stored> = {}) {
  const held = { ...initial };
  const saved = new Map<string, string>();
  const storage: Storage = {
    get: async <Key extends StoredKey>(key: Key) => (held[key] ?? null) as Stored[Key] | null,
    set: async (key, value) => {
      held[key] = value;
    },
    remove: async (key) => {
      delete held[key];
    },
    pieces: {
      read: async (names) => new Map([...saved].filter(([name]) => names?.includes(name) ?? true)),
      async write(pieces, isWhole) {
        if (isWhole) saved.clear();
        for (const [name, text] of pieces) text ? saved.set(name, text) : saved.delete(name);
      },
    },
  };
  return { ...storage, held, saved };
}

type Answer = unknown | ((body: Body) => unknown);

/**
 * Gives each route its answer, and records the requests. A promise delays the answer. Any error but
 * a `RequestFailure` counts as a lost connection.
 */
export function fakeHttp(answers: Record<string, Answer>) {
  const requests: { route: string; body: Body; isLarge?: boolean }[] = [];
  const http: Http = {
    async request({ route, body = {}, accept, isLarge }) {
      requests.push({ route, body, ...(isLarge && { isLarge }) });
      const answer = answers[route];
      try {
        const sent = await (typeof answer === 'function' ? answer(body) : answer);
        const given = decodeTexts(structuredClone(sent));
        return accept && typeof given !== 'string' ? JSON.stringify(given) : given;
      } catch (error) {
        throw error instanceof RequestFailure
          ? error
          : new RequestFailure({ message: 'No answer' });
      }
    },
  };
  return { http, requests };
}

export function refusal(message: string, code = 'KO') {
  return () => {
    throw new RequestFailure({ code, message_app: message, status: 400, message });
  };
}
