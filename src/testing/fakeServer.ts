import type { Storage, Stored, StoredKey } from '@/platform/storage';
import { RequestFailure } from '@/services/failure';
import type { Http } from '@/services/http';
import type { Body } from '@/services/wire';

/** A device's storage that a test can look into. */
export function fakeStorage(initial: Partial<Stored> = {}): Storage & { held: Partial<Stored> } {
  const held = { ...initial };
  return {
    held,
    get: async <Key extends StoredKey>(key: Key) => (held[key] ?? null) as Stored[Key] | null,
    set: async (key, value) => {
      held[key] = value;
    },
    remove: async (key) => {
      delete held[key];
    },
  };
}

type Answer = unknown | ((body: Body) => unknown);

/** Answers by route, and notes what was asked. An answer that is a promise arrives when it does. */
export function fakeHttp(answers: Record<string, Answer>) {
  const requests: { route: string; body: Body }[] = [];
  const http: Http = {
    async request({ route, body = {} }) {
      requests.push({ route, body });
      const answer = answers[route];
      return typeof answer === 'function' ? answer(body) : answer;
    },
  };
  return { http, requests };
}

export function refusal(message: string, code = 'KO') {
  return () => {
    throw new RequestFailure({ code, message_app: message, status: 400, message });
  };
}
