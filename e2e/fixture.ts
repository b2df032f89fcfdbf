import { test as base, expect } from '@playwright/test';
import type { LogEntry, Prepared } from '../demo-server/http/control.ts';
import { type Demo, startDemo } from '../scripts/demoServer.ts';
import { becomePhone, testedPhone } from './phone.ts';

export { expect };

/** The worker's demo server, reset before each test. */
export type Server = Pick<Demo, 'url' | 'code' | 'email' | 'password'> & {
  /** Prepares the next answer of a route: a refusal, a failure, a delay, a cut connection. */
  next: (answer: Prepared) => Promise<void>;
  /** The requests so far, in order: all of them, or those of one route. */
  log: (route?: string) => Promise<LogEntry[]>;
  /** Changes a company's settings or the version check, or ends a member's tokens. */
  change: (settings: Record<string, unknown>) => Promise<void>;
};

async function control(demo: Demo, name: string, body: object = {}) {
  const answer = await fetch(`${demo.url}/__control/${name}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
  if (!answer.ok) throw new Error(`The demo server refused '${name}': ${await answer.text()}`);
}

async function readLog(demo: Demo, route?: string): Promise<LogEntry[]> {
  const answer = await fetch(`${demo.url}/__control/log`);
  const entries = (await answer.json()) as LogEntry[];
  return route ? entries.filter((entry) => entry.route === route) : entries;
}

/** Malformed requests and errors of the demo server fail the test. */
const isFault = ({ outcome }: LogEntry) => outcome === 'malformed' || outcome === 'failed';

export const test = base.extend<{ server: Server; pageErrors: undefined }, { demo: Demo }>({
  demo: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from this pattern
    async ({}, use) => {
      const demo = await startDemo({ web: process.env.WEB_APP });
      await use(demo);
      demo.stop();
    },
    { scope: 'worker' },
  ],
  server: async ({ demo }, use) => {
    await control(demo, 'reset');
    // The daily question and notices would cover Home: tests turn them on if needed.
    await control(demo, 'settings', { daily_question: false, notices_seen: true });
    await use({
      ...demo,
      next: (answer) => control(demo, 'next', answer),
      log: (route) => readLog(demo, route),
      change: (settings) => control(demo, 'settings', settings),
    });
    expect((await readLog(demo)).filter(isFault), 'requests that the server rejects').toEqual([]);
  },
  baseURL: async ({ server }, use) => use(server.url),
  page: async ({ page, locale, contextOptions }, use) => {
    const isStill = contextOptions.reducedMotion === 'reduce';
    const end =
      testedPhone &&
      (await becomePhone(page, { os: testedPhone, languages: [locale ?? 'en'], isStill }));
    await use(page);
    end?.();
  },
  pageErrors: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
      await use(undefined);
      expect(errors, 'errors that nobody caught in the page').toEqual([]);
    },
    { auto: true },
  ],
});
