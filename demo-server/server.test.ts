/** @jest-environment node */
import { device, form, type Sent, withServer } from './testClient.ts';

const { ask, post, signIn } = withServer();

test('a later launch brings only what has changed', async () => {
  const token = await signIn();
  const full = await post('/Home/launchV2', { ...token, ...device });
  const later = await post('/Home/launchV2', {
    ...token,
    ...device,
    last_update: full.timestamp + 1,
  });
  expect(full.response.products.length).toBeGreaterThan(50);
  expect(later.response.products).toEqual([]);
  expect(later.response.lessons).toEqual([]);
  // The member's progress must be complete, or the app removes medals.
  expect(later.response.member.lessons).toEqual(full.response.member.lessons);
  expect(later.response.categories).toEqual(full.response.categories);
});

test.each([
  ['an unknown field', { colour: 'red' }],
  ['a text for a number', { idstore: 'one' }],
  ['a missing field', { password: undefined }],
])('refuses and logs a request with %s', async (_, change) => {
  const body = { email: 'a@b.fr', password: 'secret', idstore: 1, ...change };
  const sent = Object.fromEntries(Object.entries(body).filter(([, value]) => value !== undefined));
  expect(await post('/Members/loginV2', sent as Sent)).toMatchObject({
    status: 400,
    code: 'KO-REQUEST',
  });
  const log = await ask('/__control/log');
  expect(JSON.parse(log.body)).toMatchObject([{ route: '/Members/loginV2', outcome: 'malformed' }]);
  expect(log.body).not.toContain('secret');
});

test('a new member can sign in, and a new password invalidates old tokens', async () => {
  const newcomer = { email: 'zoe@home.example', password: 'first-one' };
  const registered = await post('/Members/registerV2', {
    ...newcomer,
    picture: '',
    username: 'zoe',
    firstname: 'Zoé',
    lastname: 'Neuf',
    terms_of_use: 'on',
    newsletters: 'off',
    idstore_pos: 2,
    phone: '',
  });
  expect(registered.response.first_login).toBe(true);
  const token = await signIn(newcomer.email, newcomer.password);
  const update = { ...token, picture: '', lc2: 'fr', password: 'second-one' };
  const changed = await post('/Member/updateV2', update);
  expect(await post('/Feeds/getListV3', token)).toMatchObject({ code: 'KO-AUTH' });
  const { authentification_token } = changed.response.member;
  expect(await post('/Feeds/getListV3', { authentification_token })).toMatchObject({ status: 200 });
});

test("a member's changes show in the next answers", async () => {
  const token = await signIn();
  const launch = () => post('/Home/launchV2', { ...token, ...device });
  const before = await launch();
  const [unpinned, ...kept] = before.response.member.todo.lessons;
  const [unread] = before.member_key_points.notification;
  await post('/LessonsTodos/delete', { ...token, idlesson: unpinned.idlesson });
  await post('/Notifications/read', { ...token, idnotification: unread.idnotification });
  const after = await launch();
  expect(after.response.member.todo.lessons).toEqual(kept);
  expect(after.member_key_points).toMatchObject({
    notifications: before.member_key_points.notifications - 1,
    notification: [],
  });
  const feed = await post('/Feeds/getListV3', token);
  const pinned = feed.response.find(({ code }: { code: string }) => code === 'pined_lesson');
  expect(pinned.data.lessons).toMatchObject(kept);
});

test('a single sign-on code comes back with its state and works once', async () => {
  const { response } = await post('/Store/getV2', { code_store: 'ALTIVO', ...device });
  const address = new URL(response.code_store.oauth_authorization_url);
  address.searchParams.set('response_type', 'code');
  address.searchParams.set('state', 's1');
  const page = await ask(address.href);
  const idmember = /(?<=name="idmember" value=")\d+/.exec(page.body)?.[0] ?? '';
  const asked = Object.fromEntries(address.searchParams);
  const chosen = await ask(address.pathname, form({ ...asked, idmember }));
  const back = new URL(chosen.location ?? '');
  expect(back.searchParams.get('state')).toBe('s1');
  const code = { authorization_code: back.searchParams.get('code') ?? '', code_store: 'ALTIVO' };
  expect((await post('/Members/loginSSO', code)).response.member.idmember).toBe(Number(idmember));
  expect(await post('/Members/loginSSO', code)).toMatchObject({ status: 400, code: 'KO' });
});

test('a test can make the server refuse or drop its next answers', async () => {
  const prepare = (next: object) =>
    ask('/__control/next', JSON.stringify({ route: 'AppsVersions', ...next }), 'application/json');
  const check = () =>
    post('/AppsVersions', { app_version: '1.0', type_device: 'android', code_app: 'quorvel' });
  await prepare({ refuse: { code: 'KO', message: 'NO' } });
  await prepare({ drop: true });
  expect(await check()).toEqual({ status: 400, code: 'KO', message: 'NO' });
  await expect(check()).rejects.toThrow();
  expect(await check()).toMatchObject({ status: 200 });
});
