import { type SpawnOptions, spawn } from 'node:child_process';
import { delimiter, join } from 'node:path';

export const root = join(import.meta.dirname, '..');

/** Work that can be made again at any time: builds, reports, scratch copies. */
export const cache = join(root, '.cache');

/** A failure whose message tells the reader what to do; no stack is shown. */
export class UserError extends Error {}

/** Expo asks nothing, reports nothing home and looks nothing up; colours are for terminals. */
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

/** Runs a program of the project (or of the machine) to its end and keeps what it prints. */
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

/** Ends a script that could not do its work: one sentence for the reader, a stack for our faults. */
export function exitWithError(error: unknown): never {
  console.error(error instanceof UserError ? `\n${error.message}` : error);
  process.exit(1);
}
