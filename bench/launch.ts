import type { Browser } from '@playwright/test';
import { signIn } from '../e2e/signIn.ts';
import { type Demo, startDemo } from '../scripts/demoServer.ts';
import { phone, slowDown } from './starts.ts';

type Event = {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
  args: { name?: string; data?: { url?: string; requestId?: string } };
};

const ROUTE = '/Home/launchV2';

/** Durations in ms of the tasks that run once the launch answer begins to arrive. */
function tasksAfterLaunch(events: Event[]) {
  const sent = events.find(
    ({ name, args }) => name === 'ResourceSendRequest' && args.data?.url?.endsWith(ROUTE),
  );
  const arrived = events.find(
    ({ name, args }) =>
      name === 'ResourceReceiveResponse' && args.data?.requestId === sent?.args.data?.requestId,
  );
  if (!sent || !arrived) throw new Error(`The page didn't request ${ROUTE}`);
  const threads = new Map(
    events
      .filter(({ name, pid }) => name === 'thread_name' && pid === sent.pid)
      .map(({ tid, args }) => [tid, args.name]),
  );
  const tasks = events.filter(
    ({ name, pid, ts }) => name === 'RunTask' && pid === sent.pid && ts >= arrived.ts,
  );
  const of = (thread: string) =>
    tasks.filter(({ tid }) => threads.get(tid) === thread).map(({ dur = 0 }) => dur / 1000);
  return { page: of('CrRendererMain'), workers: of('DedicatedWorker thread') };
}

/**
 * In ms: the total work of reading, merging, saving and drawing the launch, and its longest task.
 */
export type Launch = { work: number; longestTask: number };

/** Measures the launch at a company of the given size. */
export async function launchOf(
  browser: Browser,
  web: string,
  products: number,
  lessons: number,
): Promise<Launch> {
  const demo: Demo = await startDemo({ web, products, lessons });
  const context = await browser.newContext({
    ...phone,
    baseURL: demo.url,
    // Home's animations would count as work of the launch.
    reducedMotion: 'reduce',
  });
  try {
    const page = await context.newPage();
    await slowDown(page);
    await browser.startTracing(page, {
      categories: ['devtools.timeline', 'disabled-by-default-devtools.timeline', '__metadata'],
    });
    await signIn(page, demo);
    // Saved last, once the whole launch is on the device.
    await page.waitForFunction(() => localStorage.getItem('last_update_new2'));
    await page.waitForTimeout(1000);
    const trace = JSON.parse(String(await browser.stopTracing())) as { traceEvents: Event[] };
    const tasks = tasksAfterLaunch(trace.traceEvents);
    const sum = (times: number[]) => times.reduce((total, time) => total + time, 0);
    return {
      work: sum(tasks.page) + sum(tasks.workers),
      longestTask: Math.max(...tasks.page),
    };
  } finally {
    await context.close();
    demo.stop();
  }
}
