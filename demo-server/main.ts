/*
 * Starts the demo server from the command line and prints its address and a sign-in as one line of
 * JSON. Reports and errors go to stderr, so that a program can parse stdout.
 */
import { parseArgs } from 'node:util';
import { startServer } from './server.ts';
import { DEMO_PASSWORD } from './world/build/members.ts';

const { values } = parseArgs({
  options: {
    port: { type: 'string' },
    host: { type: 'string' },
    web: { type: 'string' },
    products: { type: 'string' },
    lessons: { type: 'string' },
    members: { type: 'string' },
  },
});

/**
 * An option left out stays undefined; `Number(undefined)` would pass NaN on to `startServer`
 * instead.
 */
const number = (text: string | undefined) => (text === undefined ? undefined : Number(text));

try {
  const { url } = await startServer({
    port: number(values.port),
    host: values.host,
    web: values.web,
    products: number(values.products),
    lessons: number(values.lessons),
    members: number(values.members),
    report: console.error,
  });
  const signIn = { code: 'VOLTANE', email: 'camille.laurent@voltane.example' };
  console.log(JSON.stringify({ url, ...signIn, password: DEMO_PASSWORD }));
} catch (error) {
  const taken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(
    taken
      ? `Port ${values.port} is in use. Choose another with --port, or leave out --port to use any free one.`
      : error,
  );
  process.exit(1);
}
