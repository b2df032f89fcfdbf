import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { createInterface } from 'node:readline';
import { environment, root, UserError } from './run.ts';

export type Demo = {
  url: string;
  /** What a member of the demo company types to sign in. */
  code: string;
  email: string;
  password: string;
  stop: () => void;
};

type Options = {
  /** Default: any free port. */
  port?: number;
  /** Default: localhost, for this machine only. */
  host?: string;
  /** The folder of the exported web app, to be served too. */
  web?: string;
  products?: number;
  lessons?: number;
  members?: number;
  /** Restarts the server when its code changes. */
  watch?: boolean;
};

function isFree(port: number): Promise<boolean> {
  return new Promise((resolve) => {
    const probe = createServer()
      .once('error', () => resolve(false))
      .listen(port, () => probe.close(() => resolve(true)));
  });
}

export async function startDemo({ watch, ...options }: Options): Promise<Demo> {
  if (options.port && !(await isFree(options.port))) {
    throw new UserError(
      `Port ${options.port} is in use. If the app is already running, stop it first, or choose another port: npm start -- --port ${options.port + 1}`,
    );
  }
  const args = Object.entries(options).flatMap(([name, value]) =>
    value === undefined ? [] : [`--${name}`, String(value)],
  );
  const server = spawn('node', [...(watch ? ['--watch'] : []), 'demo-server/main.ts', ...args], {
    cwd: root,
    env: environment(),
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const stop = () => {
    process.off('exit', stop);
    server.kill();
  };
  process.once('exit', stop);
  for await (const line of createInterface(server.stdout)) {
    if (line.startsWith('{')) return { ...JSON.parse(line), stop };
  }
  throw new UserError("The demo server couldn't start: see the error above.");
}

export const signIn = ({ code, email, password }: Demo) =>
  `  company code  ${code}\n  e-mail        ${email}\n  password      ${password}\n`;
