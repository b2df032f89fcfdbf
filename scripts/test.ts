/**
 * Runs all checks, or with --quick only the fast ones. They all run to the end, so one run shows
 * every failure. Only failed checks print their output.
 */
import { cp, mkdir, readFile, rm, symlink } from 'node:fs/promises';
import { join } from 'node:path';
import { needBrowser } from './browser.ts';
import { phoneApp, type System } from './phoneApp.ts';
import { cache, type Outcome, root, run, UserError } from './run.ts';
import { webApp } from './webApp.ts';

type Check = () => Promise<Outcome>;

const quick = process.argv.includes('--quick');
const counts = { passed: 0, failed: 0 };
const test = { NODE_ENV: 'test' };

const command =
  (...parts: string[]): Check =>
  () =>
    run(parts, { env: test });

/** Runs a check and prints the result. `counted` returns the numbers of a test runner. */
async function report(name: string, check: Check, counted?: () => Promise<typeof counts>) {
  const start = performance.now();
  const { ok, output } = await check().catch((error) => ({
    ok: false,
    output: error instanceof UserError ? error.message : String(error?.stack ?? error),
  }));
  const tests = await counted?.().catch(() => undefined);
  counts.passed += tests?.passed ?? (ok ? 1 : 0);
  // A runner can fail without a failed test, when a file doesn't load for instance.
  counts.failed += Math.max(tests?.failed ?? 0, ok ? 0 : 1);
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  const amount = tests ? `, ${tests.passed + tests.failed} tests` : '';
  console.log(`${ok ? '✓' : '✗'} ${name} (${seconds} s${amount})`);
  if (!ok) console.log(`\n${output.trim()}\n`);
  return ok;
}

async function readReport(name: string) {
  return JSON.parse(await readFile(join(cache, name), 'utf8'));
}

async function unitTests() {
  await rm(join(cache, 'unit.json'), { force: true });
  return report(
    'unit tests',
    command('jest', '--ci', '--json', `--outputFile=${join(cache, 'unit.json')}`),
    async () => {
      const { numPassedTests, numFailedTests } = await readReport('unit.json');
      return { passed: numPassedTests, failed: numFailedTests };
    },
  );
}

interface Suite {
  suites?: Suite[];
  specs?: { file: string; line: number; title: string; tests: { status: string }[] }[];
}

/** Tests that passed only on retry. */
function flaky({ suites = [], specs = [] }: Suite): string[] {
  const own = specs.filter(({ tests }) => tests.some(({ status }) => status === 'flaky'));
  const names = own.map(({ file, line, title }) => `${file}:${line} ${title}`);
  return [...names, ...suites.flatMap(flaky)];
}

/** Runs the `e2e` tests in a browser, or those tagged `@phones` on a phone's bundle. */
async function playTests(name: string, place: 'browser' | System) {
  const isPhone = place !== 'browser';
  const parts = isPhone ? ['--grep', '@phones', '--workers', '3'] : [];
  const env = { ...test, ...(isPhone && { PHONE: place }) };
  await rm(join(cache, `${place}.json`), { force: true });
  return report(
    name,
    () => run(['playwright', 'test', '--config', 'e2e', ...parts], { env }),
    async () => {
      const { stats, ...found } = await readReport(`${place}.json`);
      for (const title of flaky(found)) console.log(`! flaky, passed on retry: ${title}`);
      return { passed: stats.expected + stats.flaky, failed: stats.unexpected };
    },
  );
}

const COMPILERS: Record<string, string> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** Builds a phone's bundle and compiles it, as the phone's engine doesn't support all syntax. */
const phoneBundle = (system: System) => async () => {
  const bundle = join(await phoneApp(system), 'app.bundle');
  const compiler = join(
    root,
    'node_modules/hermes-compiler/hermesc',
    COMPILERS[process.platform] ?? '',
  );
  const bytecode = join(cache, `${system}.hbc`);
  return run([compiler, '-O0', '-w', '-emit-binary', '-out', bytecode, bundle]);
};

/** The Android and iOS projects aren't kept: this checks that Expo can generate them. */
async function nativeProjects() {
  const scratch = join(cache, 'native');
  await rm(scratch, { recursive: true, force: true });
  await mkdir(scratch, { recursive: true });
  for (const name of ['app.json', 'app.config.js', 'package.json', 'plugins', 'src/assets']) {
    await cp(join(root, name), join(scratch, name), { recursive: true });
  }
  await symlink(join(root, 'node_modules'), join(scratch, 'node_modules'), 'junction');
  return run(['expo', 'prebuild', '--no-install'], { cwd: scratch });
}

const done = (work: Promise<unknown>) => work.then(() => ({ ok: true, output: '' }));

await mkdir(cache, { recursive: true });
const checks = [
  report('format and lint', command('biome', 'ci', '--error-on-warnings', '--colors=off')),
  report('types', command('tsc', '--noEmit')),
  unitTests(),
];
if (quick) {
  await Promise.all(checks);
} else {
  const phones = [
    report('bundle for Android', phoneBundle('android')),
    report('bundle for iOS', phoneBundle('ios')),
    report('native projects', nativeProjects),
  ];
  const built = report('web app', () => done(webApp()));
  const found = report('browser for the tests', () => done(needBrowser()));
  // Run these last: on a busy machine they would time out.
  const [android, ios] = await Promise.all([...phones, ...checks]);
  if (await found) {
    if (await built) await playTests('browser tests', 'browser');
    await Promise.all([
      android && playTests('tests on Android', 'android'),
      ios && playTests('tests on iOS', 'ios'),
    ]);
  }
}
console.log(`\n${counts.passed} passed, ${counts.failed} failed`);
process.exitCode = counts.failed ? 1 : 0;
