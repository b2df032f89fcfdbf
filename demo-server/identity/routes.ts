/*
 * Serves the two steps of an OAuth 2 code sign-in. The GET handler checks the query and shows a
 * page for the company whose login is `oauth`. The POST handler checks the submitted fields again,
 * stores a fresh code for the chosen member in the world and sends the browser back with it. Both
 * run `faultOf` first, so a redirect happens only after `mayReturnTo` has accepted its address.
 */
import { randomBytes } from 'node:crypto';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { withHost } from '../http/host.ts';
import { memberById } from '../world/lookups.ts';
import type { World } from '../world/types.ts';
import { mayReturnTo, returnUrl } from './addresses.ts';
import { accountPage, faultPage } from './page.ts';

type Asked = {
  client_id?: string;
  redirect_uri?: string;
  response_type?: string;
  state?: string;
  idmember?: string;
};

function faultOf({ client_id, redirect_uri = '', response_type }: Asked): string | undefined {
  if (client_id !== 'quorvel') return `Unknown app "${client_id}"`;
  if (!mayReturnTo(redirect_uri)) return `No sign-in may return to "${redirect_uri}"`;
  if (response_type !== 'code') return `Only codes are given out, not "${response_type}"`;
  return undefined;
}

/** The identity provider of the company that signs in without passwords: OAuth 2, code only. */
export function addIdentityProvider(app: FastifyInstance, world: () => World) {
  // Calls `world` for each request instead of once at the start, so a replaced world is picked up.
  const company = () => world().companies.find(({ login }) => login.login === 'oauth');
  const sendPage = (request: FastifyRequest, reply: FastifyReply, status: number, html: string) =>
    reply.code(status).type('text/html; charset=utf-8').send(withHost(request, html));

  app.get<{ Querystring: Asked }>('/identity/authorize', (request, reply) => {
    const { client_id = '', redirect_uri = '', response_type = '', state = '' } = request.query;
    const fault = faultOf(request.query);
    const shown = company();
    if (fault || !shown) return sendPage(request, reply, 400, faultPage(fault ?? 'No company'));
    const asked = { client_id, redirect_uri, response_type, state };
    return sendPage(request, reply, 200, accountPage(shown, asked));
  });

  app.post<{ Body: Asked }>('/identity/authorize', (request, reply) => {
    const { redirect_uri = '', state = '', idmember } = request.body;
    // The form sends its own fields, so the check made for the page doesn't cover them.
    const fault = faultOf(request.body);
    if (fault) return sendPage(request, reply, 400, faultPage(fault));
    const chosen = company();
    const member = chosen && memberById(chosen, Number(idmember));
    // The address has passed the check by now, so a missing member is reported to the app there.
    // 303 turns the POST into a GET.
    if (!member)
      return reply.redirect(returnUrl(redirect_uri, { error: 'access_denied', state }), 303);
    const code = randomBytes(12).toString('base64url');
    world().codes.set(code, member.idmember);
    return reply.redirect(returnUrl(redirect_uri, { code, state }), 303);
  });
}
