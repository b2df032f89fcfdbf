import { type SpawnOptions, spawn } from 'node:child_process';
import { delimiter, join } from 'node:path';

export const root = join(import.meta.dirname, '..');

/** Folder for builds, reports and scratch copies. It can be deleted at any time. */
export const cache = join(root, '.cache');

/** An error that the user can fix. Its message says how, and is shown without a stack. */
export class UserError extends Error {}

/** Expo asks nothing, sends no telemetry and makes no requests. Colours only in a terminal. */
const quiet = {
  CI: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_DOTENV: '1',
  FORCE_COLOR: process.stdout.isTTY ? '1' : '0',
};

export const environment = (extra: Record<string, string> = {}) => ({
  ...process.env,
  PATH: [join(root, 'node_modules', '.bin'), process.env.PATH].join(delimiter),
  ...extra,
});

export type Outcome = { ok: boolean; output: string };

/** Runs a program of the project or the system, and returns what it printed. */
export function run(
  command: string[],
  { env, ...options }: Omit<SpawnOptions, 'env'> & { env?: Record<string, string> } = {},
): Promise<Outcome> {
  const [program = '', ...args] = command;
  return new Promise((resolve) => {
    const child = spawn(program, args, {
      cwd: root,
      stdio: ['ignore', 'pipe', 'pipe'],
      shell: process.platform === 'win32',
      ...options,
      env: environment({ ...quiet, ...env }),
    });
    let output = '';
    const keep = (chunk: Buffer) => {
      output += chunk;
    };
    child.stdout?.on('data', keep);
    child.stderr?.on('data', keep);
    child.on('error', (error) => resolve({ ok: false, output: `${output}${error.message}` }));
    child.on('close', (code) => resolve({ ok: code === 0, output }));
  });
}

/** Prints why a script failed, with a stack unless it is a `UserError`, and exits. */
export function exitWithError(error: unknown): never {
  console.error(error instanceof UserError ? `\n${error.message}` : error);
  process.exit(1);
}
