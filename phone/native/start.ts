import type { Phone } from '../messages.ts';
import { becomeExpo } from './expo.ts';
import { becomeHost } from './host.ts';
import { onMessage, tell, untilWritten } from './page.ts';
import { fire, untilSettled } from './views.ts';

/** The usage and error reports that the app records: see `services/reportRecorder.ts`. */
declare const quorvelReports: unknown[];

const phone: Phone = JSON.parse(decodeURIComponent(location.hash.slice(1)));
const bundle = await (await fetch('/app.bundle')).text();
// From here on, nothing of a browser is left.
await import('./removeBrowser.ts');
const host = becomeHost(phone);
const expo = becomeExpo(phone);

onMessage(async (message) => {
  if (message.kind === 'view') return fire(message.tag, message.type, message.event);
  if (message.kind === 'device') return host.emit(message.name, message.event);
  if (message.kind === 'push') return expo.tapMessage(message.data);
  if (message.kind === 'settle') await untilSettled();
  else {
    host.emit('appStateDidChange', { app_state: 'background' });
    await untilWritten();
  }
  tell({ kind: 'done' });
});

// biome-ignore lint/security/noGlobalEval: the bundle is a script, which no module can import
globalThis.eval(`${bundle}\n//# sourceURL=app.bundle`);
host.start();
tell({ kind: 'done' });

const { push } = quorvelReports;
quorvelReports.push = (report) => {
  tell({ kind: 'report', report });
  return push.call(quorvelReports, report);
};
