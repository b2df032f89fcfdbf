/**
 * Measures how fast the app is, and prints one figure per line. Some are ratios, which depend less
 * on the machine: to a blank Expo app in the same run, or of ten times the data to the data.
 *
 * `npm run bench -- FOLDER` only compares the start-up times with those of another build of the web
 * app. `.cache/web` keeps builds for a day.
 */
import { join, resolve } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { signIn } from '../e2e/signIn.ts';
import { needBrowser } from '../scripts/browser.ts';
import { type Demo, startDemo } from '../scripts/demoServer.ts';
import { cache, exitWithError, root, run, UserError } from '../scripts/run.ts';
import { webApp } from '../scripts/webApp.ts';
import { asMember } from './asMember.ts';
import { scrollLessons, searchLessons } from './catalogue.ts';
import { type Launch, launchOf } from './launch.ts';
import { missedFrames, scrollRanking } from './scroll.ts';
import { compressedKb, firstVisit, phone, reopening } from './starts.ts';

const ROUNDS = 7;
const HEADING = '#root [role=heading], #root :is(h1, h2, h3)';
/** Heading of a feed row; the page header appears earlier. */
const HOME = '#root [role=main] :is(h2, [role=heading][aria-level="2"])';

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
  if (!ok) throw new UserError(output);
  return folder;
}

/** Alternates between the measures, so that a busy moment affects them all. Returns medians. */
async function inTurns(...measures: (() => Promise<number>)[]) {
  const times = measures.map((): number[] => []);
  for (let round = 0; round < ROUNDS; round++) {
    for (const [at, measure] of measures.entries()) times[at]?.push(await measure());
  }
  return times.map(median);
}

type Site = { url: string };

const visit =
  (browser: Browser, { url }: Site, isOnWifi: boolean) =>
  async () =>
    (await firstVisit(browser, { url, selector: HEADING, isOnWifi })).time;

async function home(browser: Browser, demo: Demo) {
  const member = await browser.newPage({ ...phone, baseURL: demo.url });
  await signIn(member, demo);
  return reopening(browser, member, demo.url, HOME);
}

async function compare(browser: Browser, ours: Demo, other: Demo) {
  const both = [ours, other] as const;
  const show = (name: string, [now = 0, before = 1]: number[]) => print(name, now / before, 2);
  const onWifi = both.map((site) => visit(browser, site, true));
  show('first_visit_on_wifi_vs_other', await inTurns(...onWifi));
  const homes = [await home(browser, ours), await home(browser, other)];
  show('home_vs_other', await inTurns(...homes));
}

async function bench() {
  const [web, executablePath] = [await webApp(), await needBrowser()];
  const browser = await chromium.launch({ executablePath });
  const demo = await startDemo({ web });
  const [, , other] = process.argv;
  if (other) return compare(browser, demo, await startDemo({ web: resolve(other) }));
  const blank = await startDemo({ web: await blankApp() });

  const { scripts } = await firstVisit(browser, { url: demo.url, selector: HEADING });
  print('first_screen_script_kb', await compressedKb(web, scripts));
  const [first = 0, blankFirst = 0] = await inTurns(
    visit(browser, demo, false),
    visit(browser, blank, false),
  );
  print('first_screen_vs_blank', first / blankFirst, 2);
  const [onWifi = 0] = await inTurns(visit(browser, demo, true));
  print('first_visit_on_wifi_ms', onWifi);

  const stranger = await browser.newPage(phone);
  const [restored = 0, again = 0] = await inTurns(
    await home(browser, demo),
    await reopening(browser, stranger, blank.url, HEADING),
  );
  print('home_vs_blank', restored / again, 2);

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
  const longHome = () => asMember(browser, { web, lessons: 300, blocks: 30 }, missedFrames);
  print('list_dropped_frames', await five(longHome));
  const lessons = () => asMember(browser, company, scrollLessons);
  print('lessons_dropped_frames', await five(lessons));
  const ranking = () => asMember(browser, { web, members: 10_000 }, scrollRanking);
  print('ranking_dropped_frames', await five(ranking));
  const search = () => asMember(browser, company, searchLessons);
  print('search_letter_ms', await five(search));
}

try {
  await bench();
  process.exit();
} catch (error) {
  exitWithError(error);
}
