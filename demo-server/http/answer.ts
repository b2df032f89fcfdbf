/*
 * Turns each POST to a registered route into a logged JSON or event-stream reply. A request is
 * logged first, then an answer prepared by a test may replace the real one, delay it or cut the
 * connection. Otherwise the body is checked against the route's fields, a member route also
 * resolves its token, and the route's own function creates the answer. Errors thrown on that way
 * become a code, a status and an outcome, written into the log entry that was added at the start.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { closeBattles } from '../world/battleEnds.ts';
import { settleTrophies } from '../world/rewards.ts';
import { accountByToken } from '../world/tokens.ts';
import type { World } from '../world/types.ts';
import { settleChallenge } from '../world/wheel.ts';
import { type Control, type LogEntry, masked, type Prepared, takePrepared } from './control.ts';
import { readBody, text } from './fields.ts';
import { withHost } from './host.ts';
import { Refusal } from './refusal.ts';
import type { Route, Visit } from './route.ts';

type Sent = Record<string, unknown>;

/**
 * The body is checked before the token, so a signed-in request with a wrong field is malformed
 * even if its token is invalid too.
 */
function run(route: Route, sent: Sent, visit: Visit): unknown {
  // `openRoute` and `memberRoute` have checked that `answer` takes these arguments.
  const answer = route.answer as (body: unknown, visit: unknown) => unknown;
  if (!route.signedIn) return answer(readBody(route.fields, sent), visit);
  const fields = { authentification_token: text, ...route.fields };
  // The token is split off here: the route's function gets it with the visit, not in the body.
  const { authentification_token: token, ...body } = readBody(fields, sent);
  const account = accountByToken(visit.world, token);
  if (!account) throw new Refusal('KO-TOKEN', 'KO-AUTH', 401);
  const { company, member } = account;
  // Must be read before the next line sets the flag, or `settleTrophies` would never learn of a
  // member's first request.
  const isNew = !member.isHere;
  member.isHere = true;
  closeBattles(visit.world, company);
  settleChallenge(company, member);
  settleTrophies(visit.world, company, member, isNew);
  return answer(body, { ...visit, token, ...account });
}

/** Sends JSON. A text is sent as it is, as an event stream. */
function send(request: FastifyRequest, reply: FastifyReply, status: number, body: unknown) {
  if (typeof body === 'string')
    return reply.code(status).type('text/event-stream; charset=utf-8').send(body);
  // Replacing the host in the finished JSON reaches addresses at any depth of the body.
  const json = withHost(request, JSON.stringify(body));
  return reply.code(status).type('application/json; charset=utf-8').send(json);
}

function sendPrepared(request: FastifyRequest, reply: FastifyReply, prepared: Prepared) {
  const { refuse, fail, html } = prepared;
  // A refusal wins over `fail` and `html`: with `refuse` and `fail: 500`, the status is still 400
  // unless the refusal has its own.
  if (refuse) {
    const { code, message, status = 400 } = refuse;
    return send(request, reply, status, { code, message });
  }
  reply.code(fail ?? 200);
  return html ? reply.type('text/html').send('<h1>Be right back</h1>') : reply.send();
}

/**
 * True if something is to be sent in place of the real answer. A delay alone isn't, nor are `drop`
 * and `hang`.
 */
const isSpoken = ({ refuse, fail, html }: Prepared) => Boolean(refuse || fail || html);

function outcomeOf(error: unknown): Pick<LogEntry, 'outcome' | 'status' | 'message'> & Refused {
  // Anything but a Refusal is a fault of the server; its stack, if there is one, becomes the
  // message.
  if (!(error instanceof Refusal)) {
    const message = error instanceof Error ? (error.stack ?? error.message) : String(error);
    return { outcome: 'failed', status: 500, message, code: 'KO-SERVER' };
  }
  const { code, status, message } = error;
  return { outcome: code === 'KO-REQUEST' ? 'malformed' : 'refused', status, message, code };
}
type Refused = { code: string; status: number; message: string };

/** Adds one route: checks and logs its requests, and sends what a test has prepared. */
export function addRoute(app: FastifyInstance, route: Route, control: Control, world: () => World) {
  app.post<{ Body: Sent }>(route.path, async (request, reply) => {
    const sent = request.body ?? {};
    const entry: LogEntry = { route: route.path, body: masked(sent), outcome: 'waiting' };
    // The log holds this same object, so later changes to `entry` show up there. Until then it
    // reads 'waiting'.
    control.log.push(entry);
    const prepared = takePrepared(control, route.path);
    if (prepared?.hang || prepared?.drop || (prepared && isSpoken(prepared))) {
      entry.outcome = 'prepared';
      // After `hijack`, Fastify no longer expects a reply from this handler, so the request stays
      // open. A delay has no effect here.
      if (prepared.hang) return reply.hijack();
      if (prepared.delay) await wait(prepared.delay);
      if (isSpoken(prepared)) return sendPrepared(request, reply, prepared);
      reply.hijack();
      return request.raw.socket.destroy();
    }
    let status = 200;
    let body: unknown;
    try {
      body = run(route, sent, { world: world(), origin: request.headers.origin });
      Object.assign(entry, { outcome: 'answered', status });
    } catch (error) {
      // `code` belongs in the answer only; the log entry has no such field.
      const { code, ...outcome } = outcomeOf(error);
      Object.assign(entry, outcome);
      status = outcome.status;
      body = { code, message: outcome.message };
      // A refusal is a regular answer, so only malformed requests and faults are reported.
      if (outcome.outcome !== 'refused') control.report(`${route.path}: ${outcome.message}`);
    }
    // By now the entry already says how the request ended, though the client is still waiting.
    if (prepared?.delay) await wait(prepared.delay);
    return send(request, reply, status, body);
  });
}

/** Logs requests to unknown routes as malformed. */
export function addUnknownRoutes(app: FastifyInstance, control: Control) {
  app.setNotFoundHandler((request, reply) => {
    // Other methods get a bare 404 and leave no trace in the log.
    if (request.method !== 'POST') return reply.code(404).send();
    const message = `No such route: ${request.url}`;
    const body = masked((request.body ?? {}) as Sent);
    control.log.push({ route: request.url, body, outcome: 'malformed', status: 404, message });
    control.report(message);
    return send(request, reply, 404, { code: 'KO-REQUEST', message });
  });
}
