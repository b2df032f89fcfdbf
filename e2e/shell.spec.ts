import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility.ts';
import { expect, test } from './fixture.ts';
import { logIn, openCompany, signIn } from './signIn.ts';

type Report = { type: string; screen_name?: string };
declare global {
  interface Window {
    quorvelReports: Report[];
  }
}

/** The screens shown since the last look, by their routes; some also report a name of their own. */
async function screens(page: Page) {
  const reported = await page.evaluate(() =>
    window.quorvelReports.flatMap(({ type, screen_name }) =>
      type === 'screen' && screen_name ? screen_name : [],
    ),
  );
  return reported.filter((name) => routes.has(name));
}

/** What reaches the app from outside: a tapped push message, or an address of its own scheme. */
const arrive = (page: Page, event: 'push' | 'link', detail: unknown) =>
  page.evaluate(
    ([type, what]) => {
      window.quorvelReports.length = 0;
      window.dispatchEvent(new CustomEvent(`quorvel:${type}`, { detail: what }));
    },
    [event, detail] as const,
  );

const links: Record<string, string> = {
  learning: 'learning_categoriesV3_view_collection',
  'learning/training?id=12': 'applinks_product',
  'learning/training/comment?id=12': 'applinks_product',
  'learning/scan': 'scan_view',
  'learning/search': 'learning_search',
  'brands?id=3': 'applinks_brand',
  skills: 'learning_categoriesV3_view_collection',
  battle: 'battle_main',
  'battle/launch?id=8': 'applinks_battle',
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
  trophees: 'applinks_trophee',
  'product?ean=4006381333931': 'applinks_product',
};

const messages: [data: Record<string, string>, route: string][] = [
  [{ context: 'product', idproduct: '40' }, 'new_product'],
  [{ context: 'lesson', idlesson: '12' }, 'new_lesson'],
  [{ context: 'share', type: 'lesson', idlesson: '12' }, 'new_lesson'],
  [{ context: 'category', idcategory_store: '3' }, 'new_category'],
  [{ context: 'battle', idbattle: '8' }, 'notif_battle'],
  [{ context: 'battle_1vsx', idbattle: '8' }, 'notif_battle'],
  [{ context: 'battle_posvspos', idbattle: '8' }, 'notif_battle'],
  [{ context: 'like', type: 'new_like_survey', idproduct: '40' }, 'new_product'],
  [{ context: 'like', type: 'new_like_collection_survey', idcollection: '5' }, 'new_collection'],
  [{ context: 'like', type: 'new_like_survey_collection', idcollection: '5' }, 'new_collection'],
  [{ context: 'collection', idcollection: '5' }, 'new_collection'],
  [{ context: 'share_collection', idcollection: '5' }, 'new_collection'],
  [{ context: 'video', idvideo: '6' }, 'new_video'],
  [{ context: 'toolbox' }, 'new_toolbox'],
];

const routes = new Set([
  'loading',
  'home_view',
  ...Object.values(links),
  ...messages.map(([, route]) => route),
]);

const linked = Object.entries(links).map(([path, route]) => [`quorvel://${path}`, route] as const);
const half = linked.length / 2;

for (const [what, event, arrivals] of [
  ['link into learning and battles', 'link', linked.slice(0, half)],
  ['link to rankings, tools and the profile', 'link', linked.slice(half)],
  ['tapped message', 'push', messages],
] as const) {
  test(`each ${what} opens its screen once, and Back leads Home`, async ({ page, server }) => {
    test.slow(); // A dozen screens, one after the other.
    await signIn(page, server);
    for (const [detail, route] of arrivals) {
      await arrive(page, event, detail);
      const name = JSON.stringify(detail);
      await expect.poll(() => screens(page), name).toEqual([route]);
      await page.goBack();
      await expect.poll(() => screens(page), name).toEqual([route, 'home_view']);
      expect(page.url(), name).toBe(`${server.url}/`);
    }
  });
}

test('a link that starts the app is followed once it is open, and not again', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await page.goto('/fr/rank/shop?from=mail');
  await expect(page.getByRole('tab', { name: 'Ranking', selected: true })).toBeVisible();
  await expectAccessible(page);
  expect(page.url()).toBe(`${server.url}/`);
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('a message tapped before the sign-in waits for it; Back and the address stay sensible', async ({
  page,
  server,
}) => {
  await openCompany(page, server.code);
  const email = page.getByLabel('Enter your email address or your employee id');
  await expect(email).toBeVisible();
  await page.goBack();
  await expect(page.getByLabel('Your company access code')).toBeVisible();
  await page.goForward();
  await arrive(page, 'push', { context: 'product', idproduct: '40' });
  await server.next({ route: '/Home/launchV2', delay: 2000 });
  await logIn(page, server);
  await expect(page.getByRole('status')).toBeVisible();
  await expectAccessible(page);
  await expect.poll(() => screens(page)).toContain('new_product');
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  expect(await screens(page)).toEqual(['loading', 'new_product', 'home_view']);
  expect(page.url()).toBe(`${server.url}/`);
});

test('the saved app opens without a connection', async ({ page, server }) => {
  await signIn(page, server);
  await expect(page.getByRole('heading', { name: 'New this week' })).toBeVisible();
  await page.evaluate(async () => void (await navigator.serviceWorker.ready));
  await page.context().setOffline(true);
  await page.reload();
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect(page.getByRole('heading', { name: 'New this week' })).toBeVisible();
});

test('a screen that fails shows a way on', async ({ page, server }) => {
  await signIn(page, server);
  const code = '**/ProfileHome-*.js';
  await page.route(code, (route) => route.abort());
  const open = () => page.getByRole('button', { name: /^Profile/ }).click();
  await open();
  await expect(page.getByRole('alert')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await open();
  await page.unroute(code);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Log out')).toBeVisible();
});

test('character references of the server become characters', async ({ page, server }) => {
  await page.route('**/Feeds/getListV3', async (route) => {
    const response = await route.fetch();
    const written =
      'Caf&eacute; &#38; th&#xe9; &lt;b&gt; &amp;eacute; &nosuchname; &copyright; &copy=2';
    const body = (await response.text()).replace('New this week', written);
    await route.fulfill({ response, body });
  });
  await signIn(page, server);
  const read = 'Café & thé <b> &eacute; &nosuchname; &copyright; &copy=2';
  await expect(page.getByRole('heading', { name: read })).toBeVisible();
});
