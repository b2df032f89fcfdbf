/**
 * How fast the app is, one figure a line. Where the machine matters, a figure is a ratio: to a
 * blank Expo app measured in the same run, or of ten times the data to the data.
 */
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { signIn } from '../e2e/signIn.ts';
import { needBrowser } from '../scripts/browser.ts';
import { startDemo } from '../scripts/demoServer.ts';
import { Advice, cache, giveUp, root, run } from '../scripts/run.ts';
import { webApp } from '../scripts/webApp.ts';
import { asMember } from './asMember.ts';
import { scrollLessons, searchLessons } from './catalogue.ts';
import { type Launch, launchOf } from './launch.ts';
import { missedFrames, scrollRanking } from './scroll.ts';
import { compressedKb, firstStart, phone, reopening } from './starts.ts';

const ROUNDS = 7;
const HEADING = '#root [role=heading], #root :is(h1, h2, h3)';
const TABS = '#root [role=tablist]';

const print = (name: string, value: number, digits = 0) =>
  console.log(`${name}: ${value.toFixed(digits)}`);

const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

async function blankApp() {
  const folder = join(cache, 'blank');
  const { ok, output } = await run(
    ['expo', 'export', '--platform', 'web', '--output-dir', folder],
    {
      cwd: join(root, 'bench', 'blank'),
      env: { NODE_ENV: 'production' },
    },
  );
  if (!ok) throw new Advice(output);
  return folder;
}

/** Takes turns, so that a busy moment of the machine meets both. */
async function ratio(ours: () => Promise<number>, blank: () => Promise<number>) {
  const times = { ours: [] as number[], blank: [] as number[] };
  for (let round = 0; round < ROUNDS; round++) {
    times.blank.push(await blank());
    times.ours.push(await ours());
  }
  return median(times.ours) / median(times.blank);
}

async function bench() {
  const [web, blankWeb, executablePath] = [await webApp(), await blankApp(), await needBrowser()];
  const browser = await chromium.launch({ executablePath });
  const demo = await startDemo({ web });
  const blank = await startDemo({ web: blankWeb });

  const { scripts } = await firstStart(browser, demo.url, HEADING);
  print('first_screen_script_kb', await compressedKb(web, scripts));
  const first = (url: string) => async () => (await firstStart(browser, url, HEADING)).time;
  print('first_screen_vs_blank', await ratio(first(demo.url), first(blank.url)), 2);

  const member = await browser.newPage({ ...phone, baseURL: demo.url });
  const stranger = await browser.newPage(phone);
  await signIn(member, demo);
  const restored = await reopening(member, demo.url, TABS);
  const again = await reopening(stranger, blank.url, HEADING);
  print('restored_start_vs_blank', await ratio(restored, again), 2);

  const launches = { small: [] as Launch[], large: [] as Launch[] };
  for (let round = 0; round < 3; round++) {
    launches.small.push(await launchOf(browser, web, 500, 100));
    launches.large.push(await launchOf(browser, web, 5000, 1000));
  }
  const small = median(launches.small.map(({ work }) => work));
  const large = median(launches.large.map(({ work }) => work));
  print('launch_500_products_ms', small);
  print('launch_5000_products_ms', large);
  print('launch_growth_10x', large / small, 1);
  print('longest_task_ms', median(launches.large.map(({ longestTask }) => longestTask)));

  const company = { web, products: 10_000, lessons: 5000 };
  const five = async (measure: () => Promise<number>) => {
    const values: number[] = [];
    for (let round = 0; round < 5; round++) values.push(await measure());
    return median(values);
  };
  const home = () => asMember(browser, { web, lessons: 300, blocks: 30 }, missedFrames);
  print('list_dropped_frames', await five(home));
  const lessons = () => asMember(browser, company, scrollLessons);
  print('lessons_dropped_frames', await five(lessons));
  const ranking = () => asMember(browser, { web, members: 10_000 }, scrollRanking);
  print('ranking_dropped_frames', await five(ranking));
  const search = () => asMember(browser, company, searchLessons);
  print('search_letter_ms', await five(search));
  await browser.close();
}

try {
  await bench();
  process.exit();
} catch (error) {
  giveUp(error);
}
