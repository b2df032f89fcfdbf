import { visitIdentityProvider } from '@/platform/identityProvider';
import { authorize, oauthConfig, returnOf, takeCode } from './singleSignOn';

jest.mock('@/platform/identityProvider');
const visit = jest.mocked(visitIdentityProvider);

const address =
  'https://id.example/authorize?client_id=app&redirect_uri=quorvel%3A%2F%2Foauthredirect&scope=openid%2Cprofile';
const config = oauthConfig(address);
if (!config) throw new Error('The address is complete');

const stateOf = (asked: string) => new URL(asked).searchParams.get('state') ?? '';

test.each([
  ['names separated by a comma', 'openid%2Cprofile', ['openid', 'profile']],
  ['names separated by spaces', 'openid%20profile', ['openid profile']],
  ['names separated by plus signs', 'openid+profile', ['openid profile']],
])('reads the scopes from %s', (_case, scope, scopes) => {
  const read = oauthConfig(`https://id.example/a?client_id=app&redirect_uri=x&scope=${scope}#top`);
  expect(read?.scopes).toEqual(scopes);
});

test.each([
  ['no address', undefined],
  ['an address that lacks a value', address.replace('client_id', 'client')],
  [
    'an address that isn’t a web page',
    address.replace('https://id.example/', 'javascript:alert(1)//'),
  ],
  ['a value that can’t be decoded', address.replace('app', '%')],
])('rejects %s', (_case, given) => {
  expect(oauthConfig(given)).toBeUndefined();
});

test('gets a code from the identity provider, and accepts it only once', async () => {
  let link = '';
  visit.mockImplementation(async (asked) => {
    expect(Object.fromEntries(new URL(asked).searchParams)).toMatchObject({
      client_id: 'app',
      redirect_uri: 'quorvel://oauthredirect',
      response_type: 'code',
      scope: 'openid profile',
      prompt: 'login',
    });
    link = `quorvel://oauthredirect?code=a%2Fb&state=${stateOf(asked)}`;
    return link;
  });
  expect(await authorize(config)).toBe('a/b');
  expect(await takeCode(returnOf(link))).toBeNull();
});

test("ignores the code in somebody else's link, and keeps waiting for its own", async () => {
  visit.mockImplementation(async (asked) => {
    expect(await takeCode(returnOf('quorvel://oauthredirect?code=theirs'))).toBeNull();
    expect(
      await takeCode(returnOf('quorvel://oauthredirect?code=theirs&state=guessed')),
    ).toBeNull();
    return `quorvel://oauthredirect?code=mine&state=${stateOf(asked)}`;
  });
  expect(await authorize(config)).toBe('mine');
});

test('ignores a late code once the member has given up', async () => {
  let state = '';
  visit.mockImplementation(async (asked) => {
    state = stateOf(asked);
    return null;
  });
  expect(await authorize(config)).toBeNull();
  expect(await takeCode(returnOf(`quorvel://oauthredirect?code=late&state=${state}`))).toBeNull();
});
