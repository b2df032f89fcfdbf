import type { FromApp, Phone } from '../messages.ts';
import { device, startApp, tell } from './app.ts';
import { goBack } from './back.ts';
import { draw } from './draw.ts';
import { elementOf } from './elements.ts';
import { services, setOffline } from './services.ts';
import { listenToMember } from './touch.ts';

/** What the test says of it, see `e2e/phone.ts`. */
declare const phone: Omit<Phone, 'link'>;

/** An address with a path is a link that opens the app. It is followed once. */
const { pathname, search } = location;
const link = pathname === '/' ? null : `https://app.quorvel.example${pathname}${search}`;
history.replaceState(null, '', '/');

function command({ tag, name, args }: Extract<FromApp, { kind: 'command' }>) {
  const element = elementOf(tag);
  if (name === 'focus') element?.focus();
  if (name === 'blur') element?.blur();
  if (name === 'scrollTo') element?.scrollTo(Number(args[0]), Number(args[1]));
  if (name === 'scrollToEnd') element?.scrollTo(element.scrollWidth, element.scrollHeight);
}

declare global {
  interface WindowEventMap {
    'quorvel:link': CustomEvent<string>;
    'quorvel:push': CustomEvent<Record<string, string>>;
  }
}

/** Of what the app was last asked to do; at first, of its start. */
let done = Promise.withResolvers<void>();

async function finish(kind: 'settle' | 'leave') {
  await done.promise;
  done = Promise.withResolvers();
  tell({ kind });
  return done.promise;
}

await services.disk('start');
startApp({ ...phone, link }, services, {
  draw,
  command,
  rest: () => document.body.classList.remove('moving'),
  done: () => done.resolve(),
  report: ({ report }) => quorvelReports.push(report),
  fault: ({ text }) => reportError(new Error(text.slice(0, 500))),
});
listenToMember();

/** What tests reach a browser's app by as well. */
const quorvelReports: unknown[] = [];
addEventListener('quorvel:link', ({ detail }) => device('url', { url: detail }));
addEventListener('quorvel:push', ({ detail }) => tell({ kind: 'push', data: detail }));
document.addEventListener('visibilitychange', () => {
  for (const app_state of ['background', 'active']) device('appStateDidChange', { app_state });
});

Object.assign(window, {
  quorvelReports,
  setOffline,
  goBack: () => goBack(phone.os),
  /** Ends once the app has drawn what came of the last tap, and takes the next one. */
  settle: () => finish('settle'),
  /** Ends once the app has written what it wants to keep. */
  leave: () => finish('leave'),
});
