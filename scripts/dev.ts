import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { signIn, startDemo } from './demoServer.ts';
import { environment, exitWithError, root } from './run.ts';

/** This machine's address in the local network, so that phones can reach the demo server. */
const host =
  Object.values(networkInterfaces())
    .flat()
    .find((address) => address?.family === 'IPv4' && !address.internal)?.address ?? 'localhost';

try {
  const demo = await startDemo({ watch: true, host: '0.0.0.0' });
  const api = process.env.EXPO_PUBLIC_API_BASE_URL || demo.url.replace('localhost', host);
  console.log(`The app uses the server at ${api}\n\nSign in with:\n${signIn(demo)}`);
  const expo = spawn('expo', ['start', ...process.argv.slice(2)], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: environment({ EXPO_PUBLIC_API_BASE_URL: api }),
  });
  expo.once('exit', (code) => process.exit(code ?? 0));
  // Ctrl+C reaches Expo as well: wait until it has ended.
  process.on('SIGINT', () => {});
} catch (error) {
  exitWithError(error);
}
