import { parseArgs } from 'node:util';
import open from 'open';
import { signIn, startDemo } from './demoServer.ts';
import { exitWithError } from './run.ts';
import { webApp } from './webApp.ts';

/** Always the same address, so that the browser keeps the member signed in between two starts. */
const PORT = '4280';

const { values } = parseArgs({ options: { port: { type: 'string', default: PORT } } });

async function openBrowser(url: string) {
  if (process.env.CI || process.env.BROWSER === 'none') return;
  const missed = () => console.log(`No browser could be opened here: open ${url} in yours.`);
  const browser = await open(url).catch(missed);
  browser?.once('error', missed).once('exit', (code) => code && missed());
}

// Ending by a signal skips the `exit` event, in which the demo server is stopped.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit());
// Somebody who ends npm alone ends its shell, not what runs in there.
const parent = process.ppid;
setInterval(() => process.ppid === parent || process.exit(), 500).unref();

try {
  const web = await webApp(() => console.log('Building the web app (up to a minute) …'));
  const demo = await startDemo({ port: Number(values.port), web });
  console.log(`\nQuorvel runs at ${demo.url}\n\nSign in with\n${signIn(demo)}\nCtrl+C ends it.`);
  // "/" would open an earlier build that the browser has kept; this path loads from the server.
  await openBrowser(`${demo.url}/home`);
} catch (error) {
  exitWithError(error);
}
