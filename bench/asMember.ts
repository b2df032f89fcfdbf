import type { Browser, Page } from '@playwright/test';
import { signIn } from '../e2e/signIn.ts';
import { startDemo } from '../scripts/demoServer.ts';
import { phone, slowDown } from './starts.ts';

interface Company {
  web: string;
  products?: number;
  lessons?: number;
  members?: number;
  /** Length of the home feed. */
  blocks?: number;
}

/** Measures something in the app of a member who has just signed in. */
export async function asMember<Result>(
  browser: Browser,
  { blocks, ...company }: Company,
  measure: (page: Page) => Promise<Result>,
): Promise<Result> {
  const demo = await startDemo(company);
  const context = await browser.newContext({ ...phone, baseURL: demo.url });
  const page = await context.newPage();
  await fetch(`${demo.url}/__control/settings`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ feed_blocks: blocks, daily_question: false, notices_seen: true }),
  });
  await signIn(page, demo);
  await slowDown(page);
  await page.waitForTimeout(2000);
  const result = await measure(page);
  await context.close();
  demo.stop();
  return result;
}
