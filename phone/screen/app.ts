import type { FromApp, Phone, ToApp } from '../messages.ts';
import { tagOf } from './elements.ts';

type Message<Kind extends FromApp['kind']> = Extract<FromApp, { kind: Kind }>;
type Services = Record<string, (...args: never[]) => unknown>;
type Listeners = {
  [Kind in Exclude<FromApp['kind'], 'ask'>]: (message: Message<Kind>) => void;
};

let engine: Worker | undefined;

export const tell = (message: ToApp) => engine?.postMessage(message);

/** Sends the app an event of one of its views. */
export function fire(element: Element, type: string, event: object = {}) {
  const tag = tagOf(element);
  if (tag) tell({ kind: 'view', tag, type, event });
}

/** Sends the app an event of the phone itself, such as a change of its connection. */
export const device = (name: string, event?: unknown) => tell({ kind: 'device', name, event });

async function answer({ id, service, args }: Message<'ask'>, services: Services) {
  try {
    const serve = services[service] as (...args: unknown[]) => unknown;
    tell({ kind: 'answer', id, answer: await serve(...args) });
  } catch (error) {
    tell({ kind: 'failure', id, message: String(error) });
  }
}

/** Runs the app in a worker, which has as little access to this page as a phone's engine. */
export function startApp(phone: Phone, services: Services, listeners: Listeners) {
  const settings = encodeURIComponent(JSON.stringify(phone));
  engine = new Worker(`/phone/native/start.js#${settings}`, { type: 'module' });
  engine.onmessage = ({ data }: MessageEvent<FromApp>) => {
    if (data.kind === 'ask') void answer(data, services);
    else (listeners[data.kind] as (message: FromApp) => void)(data);
  };
}
