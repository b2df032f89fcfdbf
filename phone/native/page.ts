import type { FromApp, ToApp } from '../messages.ts';

// Saved before `removeBrowser.ts` deletes all browser globals.
export const tell = postMessage.bind(globalThis) as (message: FromApp) => void;
const listen = addEventListener.bind(globalThis);

type Asked = PromiseWithResolvers<unknown> & { service: string };

const waiting = new Map<number, Asked>();
let last = 0;

/** Calls one of the services in `phone/screen/services.ts`. */
export function ask<Answer>(service: string, ...args: unknown[]): Promise<Answer> {
  last += 1;
  const answer = Promise.withResolvers<unknown>();
  waiting.set(last, { ...answer, service });
  tell({ kind: 'ask', id: last, service, args });
  return answer.promise as Promise<Answer>;
}

const isWriting = () => waiting.values().some(({ service }) => service === 'disk');

/** Resolves when the app has finished writing. Each answer may start another write. */
export async function untilWritten() {
  do await new Promise((resolve) => setTimeout(resolve));
  while (isWriting());
}

type Heard = Exclude<ToApp, { kind: 'answer' | 'failure' }>;

export function onMessage(hear: (message: Heard) => void) {
  listen('message', ({ data }: MessageEvent<ToApp>) => {
    if (data.kind === 'answer') waiting.get(data.id)?.resolve(data.answer);
    else if (data.kind === 'failure') waiting.get(data.id)?.reject(new Error(data.message));
    else return hear(data);
    waiting.delete(data.id);
  });
}
