import { parseArgs } from 'node:util';
import open from 'open';
import { signIn, startDemo } from './demoServer.ts';
import { exitWithError } from './run.ts';
import { webApp } from './webApp.ts';

/** A fixed port, so that the browser keeps the member signed in between starts. */
const PORT = '4280';

const { values } = parseArgs({ options: { port: { type: 'string', default: PORT } } });

async function openBrowser(url: string) {
  if (process.env.CI || process.env.BROWSER === 'none') return;
  const missed = () => console.log(`Couldn't open a browser. Please open ${url}`);
  const browser = await open(url).catch(missed);
  browser?.once('error', missed).once('exit', (code) => code && missed());
}

// A signal alone would skip the `exit` event, which stops the demo server.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit());
// Killing npm ends its shell but not this process: exit once the shell is gone.
const parent = process.ppid;
setInterval(() => process.ppid === parent || process.exit(), 500).unref();

try {
  const web = await webApp(() => console.log('Building the web app (up to a minute) …'));
  const demo = await startDemo({ port: Number(values.port), web });
  console.log(
    `\nQuorvel is running at ${demo.url}\n\nSign in with:\n${signIn(demo)}\nPress Ctrl+C to stop.`,
  );
  // "/" would open an earlier build that the browser has kept; this path loads from the server.
  await openBrowser(`${demo.url}/home`);
} catch (error) {
  exitWithError(error);
}
