import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { holdRequest } from './network.ts';
import { testedPhone } from './phone.ts';
import { logIn, openCompany, signIn } from './signIn.ts';

type Report = { type: string; screen_name?: string };
declare global {
  interface Window {
    quorvelReports: Report[];
  }
}

/** Routes of the screens shown since `arrive`. Some screens report themselves twice. */
async function shownRoutes(page: Page) {
  const reported = await page.evaluate(() =>
    window.quorvelReports.flatMap(({ type, screen_name }) =>
      type === 'screen' && screen_name ? screen_name : [],
    ),
  );
  const known = reported.filter((name) => routes.has(name));
  return known.filter((name, index) => name !== known[index - 1]);
}

/** Sends the app a tapped push message or a link, and clears the reports. */
const arrive = (page: Page, event: 'push' | 'link', detail: unknown) =>
  page.evaluate(
    ([type, what]) => {
      window.quorvelReports.length = 0;
      window.dispatchEvent(new CustomEvent(`quorvel:${type}`, { detail: what }));
    },
    [event, detail] as const,
  );

const PRODUCT = 107;
/** Missing in the launch answer's catalogue: the app has to request it. */
const UNKNOWN_PRODUCT = 149;
/** Placeholder for the id of a battle that waits for the member. It differs in each run. */
const BATTLE = 'BATTLE';

const links: Record<string, string> = {
  learning: 'learning_categoriesV3_view_collection',
  [`learning/training?id=${UNKNOWN_PRODUCT}`]: 'learning_details',
  [`learning/training/comment?id=${PRODUCT}`]: 'comunity_view',
  'learning/scan': 'scan_view',
  'learning/search': 'learning_search',
  'brands?id=3': 'lesson_view_V3',
  skills: 'learning_categoriesV3_view_collection',
  battle: 'battle_main',
  [`battle/launch?id=${BATTLE}`]: 'battle_quiz',
  'battle/dual': 'battle_search',
  'battle/multiple': 'battle_search',
  'battle/shop': 'battle_search',
  rank: 'ranking_view_globale',
  'rank/individual': 'ranking_view_globale',
  'rank/shop': 'ranking_view_globale',
  'rank/myshop': 'ranking_view_globale',
  tools: 'toolbox_view',
  'tools/sponsor': 'ToolboxSponsorship',
  'tools/dashmanager': 'ToolboxDashboard',
  'tools/comparator': 'comparator_view',
  'tools/promo': 'promo_view',
  'tools/form': 'form_view',
  'tools/challenge': 'challenge_team_generator_view_manager',
  'tools/faq': 'faq_view',
  'tools/reviews': 'toolbox_review_view',
  'tools/contact': 'contact_view',
  account: 'profile_view',
  'account/modify': 'profile_edit',
  'notifications/rules': 'setting_notif_view',
  'rules/game': 'rules_view',
  trophees: 'trophee_view',
  'product?ean=3760000001076': 'learning_details',
};

const messages: [data: Record<string, string>, route: string][] = [
  [{ context: 'product', idproduct: `${UNKNOWN_PRODUCT}` }, 'learning_details'],
  [{ context: 'lesson', idlesson: '50007' }, 'learning_quiz_rules'],
  [{ context: 'share', type: 'lesson', idlesson: '50007' }, 'learning_quiz_rules'],
  [{ context: 'category', idcategory_store: '23' }, 'lesson_view_V3'],
  [{ context: 'battle', idbattle: BATTLE }, 'battle_request'],
  [{ context: 'battle_1vsx', idbattle: BATTLE }, 'battle_request'],
  [{ context: 'battle_posvspos', idbattle: BATTLE }, 'battle_request'],
  [{ context: 'like', type: 'new_like_survey', idproduct: `${PRODUCT}` }, 'comunity_view'],
  [
    { context: 'like', type: 'new_like_collection_survey', idcollection: '5' },
    'learning_details_collection',
  ],
  [{ context: 'share_collection', idcollection: '1' }, 'learning_details_collection'],
  [{ context: 'video', idvideo: '150007' }, 'video_view'],
  [{ context: 'toolbox' }, 'toolbox_view'],
];

const routes = new Set([
  'home_view',
  ...Object.values(links),
  ...messages.map(([, route]) => route),
]);

const linked = Object.entries(links).map(([path, route]) => [`quorvel://${path}`, route] as const);
const half = linked.length / 2;

/** Signs in, and returns the id of a battle that waits for the member. */
async function signInToBattle(page: Page, member: Parameters<typeof signIn>[1]) {
  const answer = page.waitForResponse('**/Battles/getListV2');
  await signIn(page, member);
  const { response } = await (await answer).json();
  const waiting = response.battles.find(({ status }: { status: string }) => status === 'waiting');
  return String(waiting.idbattle);
}

for (const [what, event, arrivals] of [
  ['link into learning and battles', 'link', linked.slice(0, half)],
  ['link to rankings, tools and the profile', 'link', linked.slice(half)],
  ['tapped message', 'push', messages],
] as const) {
  test(`each ${what} opens its page, and Back leads Home`, async ({ page, server }) => {
    const battle = await signInToBattle(page, server);
    for (const [named, route] of arrivals) {
      const name = JSON.stringify(named);
      await arrive(page, event, JSON.parse(name.replace(BATTLE, battle)));
      await expect.poll(() => shownRoutes(page), name).toEqual([route]);
      await page.goBack();
      await expect.poll(() => shownRoutes(page), name).toEqual([route, 'home_view']);
      expect(page.url(), name).toBe(`${server.url}/`);
    }
  });
}

test('Back leads Home from a tab that was opened over another page', async ({ page, server }) => {
  await signIn(page, server);
  // As on a normal start, the history entry before Home isn't the app's.
  await page.goto('/__control/log');
  await page.goto('/');
  const tab = (name: string) => page.getByRole('tab', { name, selected: true });
  await expect(tab('Home')).toBeVisible();
  await arrive(page, 'link', 'quorvel://account/modify');
  await expect.poll(() => shownRoutes(page)).toEqual(['profile_edit']);
  await arrive(page, 'link', 'quorvel://tools');
  await expect(tab('Toolbox')).toBeVisible();
  await page.goBack();
  await expect(tab('Home')).toBeVisible();
});

test('a link that starts the app opens its page, but not again after a reload', {
  tag: '@phones',
}, async ({ page, server }) => {
  await signIn(page, server);
  await page.goto(`/fr/learning/training?id=${UNKNOWN_PRODUCT}&from=mail`);
  await expect(page.getByRole('heading', { name: 'Cafelia Milk Jug' })).toBeVisible();
  if (!testedPhone) expect(page.url()).toBe(`${server.url}/?1`);
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('a message tapped before the sign-in opens afterwards, and counts as read', {
  tag: '@phones',
}, async ({ page, server }) => {
  await openCompany(page, server.code);
  const email = page.getByLabel('Enter your email address or your employee id');
  await expect(email).toBeVisible();
  if (!testedPhone) {
    await page.goBack();
    await page.getByLabel('Your company access code').fill(server.code);
    await page.getByRole('button', { name: 'Continue' }).click();
  }
  const centre = page.waitForResponse('**/Notifications/getList');
  await arrive(page, 'push', { context: 'product', idproduct: `${UNKNOWN_PRODUCT}` });
  const answer = await holdRequest(page, '/Home/launchV2');
  await logIn(page, server);
  await expect(page.getByRole('status')).toBeVisible();
  await expectAccessible(page);
  answer();
  await expect(page.getByRole('heading', { name: 'Cafelia Milk Jug' })).toBeVisible();
  await page.goBack();
  if (!testedPhone) expect(page.url()).toBe(`${server.url}/`);

  const { member_key_points, response } = await (await centre).json();
  const bell = (count: number) => page.getByRole('button', { name: `notifications: ${count}` });
  await expect(bell(member_key_points.notifications)).toBeVisible();
  const [{ idnotification }] = response.notifications;
  await server.next({ route: '/Products/getListV2', drop: true });
  await arrive(page, 'push', { context: 'product', idproduct: '9999', idnotification });
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(bell(member_key_points.notifications - 1)).toBeVisible();
});
