import { deepLinkRoute } from './deepLink';
import { pushRoute } from './pushRoute';

it.each([
  [
    'the id that the context names',
    { context: 'product', idlesson: '12', idproduct: '40' },
    'new_product',
    40,
  ],
  ['the first id there is', { context: 'collection', idproduct: '40x' }, 'new_collection', 40],
  ['a share, by its type', { context: 'share', type: 'lesson', idlesson: '7' }, 'new_lesson', 7],
  [
    'a battle against several members',
    { context: 'battle_1vsx', type: 'any', idbattle: '3' },
    'notif_battle',
    3,
  ],
])('a tapped message opens %s', (_what, data, name, id) => {
  const message = { ...data, idnotification: '9' };
  expect(pushRoute(message)).toMatchObject({ name, params: { data: id, idnotification: '9' } });
});

it.each([{}, { context: 'share', type: 'video' }, { context: 'toString' }])(
  'a message of an unknown kind opens nothing: %j',
  (data) => expect(pushRoute(data)).toBeNull(),
);

it.each([
  ['https://app.example/fr/rank/shop?x=1', 'ranking_view_globale', { cat: 'poss' }],
  ['quorvel://battle/dual', 'battle_search', { mode: 'simple' }],
  [
    'https://app.example/learning/training/comment?id=12#top',
    'applinks_product',
    { id: '12', action: 'redirect_comment' },
  ],
  ['https://app.example/learning/scanner', 'home_view', undefined],
  ['https://app.example/', 'home_view', undefined],
  [
    'quorvel://oauthredirect?state=s1&code=a%2Fb',
    'loading_sso',
    { isAndroidRedirection: 'a/b', state: 's1' },
  ],
])('the link %s leads to its screen', (url, name, params) => {
  expect(deepLinkRoute(url)).toEqual({ name, ...(params && { params }) });
});

it('an address that only mentions the sign-on redirect signs nobody in', () => {
  const url = 'https://evil.example/?next=quorvel://oauthredirect&code=stolen';
  expect(deepLinkRoute(url)?.name).toBe('home_view');
});
