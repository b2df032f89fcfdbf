import { toFailure } from '@/services/failure';
import { createHttp } from '@/services/http';
import { failureText } from './failureText';

const page = '<html>Welcome to our Wi-Fi</html>';

it.each([
  ['no connection', () => Promise.reject(new TypeError('Failed to fetch')), 'popup_internet'],
  ['the log-in page of a Wi-Fi', async () => new Response(page), 'popup_internet'],
  ['a server that is down', async () => new Response(page, { status: 502 }), 'common_server_error'],
  [
    'a session that has ended',
    async () => new Response('{"code":"KO-AUTH"}', { status: 403 }),
    'common_logged_out',
  ],
  [
    'a failure with a code',
    async () => new Response('{"code":"busy"}', { status: 403 }),
    'common_server_error',
  ],
  ['a gateway timeout', async () => new Response('', { status: 504 }), 'common_timeout'],
])('explains %s', async (_what, answer, text) => {
  global.fetch = answer as typeof global.fetch;
  const error = await createHttp('https://api.example')
    .request({ route: 'a' })
    .catch((e) => e);
  expect(failureText(toFailure(error))).toBe(text);
});
