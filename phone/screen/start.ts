import type { FromApp, Phone } from '../messages.ts';
import { device, startApp, tell } from './app.ts';
import { goBack } from './back.ts';
import { draw } from './draw.ts';
import { elementOf } from './elements.ts';
import { services, setOffline } from './services.ts';
import { listenToMember } from './touch.ts';

/** The phone's settings, provided by the test: see `e2e/phone.ts`. */
declare const phone: Omit<Phone, 'link'>;

/** A path is a link that opens the app. Remove it, so that a restart doesn't open it again. */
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

/** Resolved when the app has finished its start, or the last thing it was asked to do. */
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

/** The hooks that tests also use in the web app. */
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
  /** Resolves once the app has drawn the result of the last tap and accepts the next one. */
  settle: () => finish('settle'),
  /** Resolves once the app has saved its data. */
  leave: () => finish('leave'),
});
