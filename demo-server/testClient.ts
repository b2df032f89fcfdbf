import { request } from 'node:http';
import { text } from 'node:stream/consumers';
import { type Server, startServer } from './server.ts';

export type Sent = Record<string, string | number>;

export const device = {
  notification_token: '',
  idfa: '',
  os_name: 'android',
  device_language: 'en',
  state_notification: 'disabled',
};

export const form = (body: Sent) =>
  new URLSearchParams(Object.entries(body).map(([name, value]) => [name, `${value}`])).toString();

/** Starts a fresh server for each test of a file, and returns functions to talk to it. */
export function withServer() {
  let server: Server;
  beforeEach(async () => {
    server = await startServer();
  });
  afterEach(() => server.close());

  /**
   * Sends a POST if there is a body, otherwise a GET. Uses Node's client, as Jest replaces `fetch`.
   */
  function ask(address: string, body?: string, type = 'application/x-www-form-urlencoded') {
    return new Promise<{ status?: number; location?: string; body: string }>((done, fail) => {
      const options = {
        method: body === undefined ? 'GET' : 'POST',
        headers: { 'content-type': type },
      };
      const sent = request(new URL(address, server.url), options, async (answer) => {
        const { statusCode: status, headers } = answer;
        done({ status, location: headers.location, body: await text(answer) });
      });
      sent.on('error', fail).end(body);
    });
  }

  async function post(route: string, body: Sent) {
    const answer = await ask(route, form(body));
    return { status: answer.status, ...JSON.parse(answer.body) };
  }

  async function signIn(email = 'camille.laurent@voltane.example', password = 'demo1234') {
    const { response } = await post('/Members/loginV2', { email, password, idstore: 1 });
    return { authentification_token: response.member.authentification_token };
  }

  return { ask, post, signIn };
}
