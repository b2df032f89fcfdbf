/*
 * What a test can ask of the demo server, as JSON:
 *
 * POST /__control/next      sets the next answer of a route:
 *   { route: '/Members/loginV2',
 *     times?: 1,                                 how many answers
 *     refuse?: { code, message, status? },       a refusal (status 400)
 *     fail?: 500,                                this status without a body
 *     html?: true,                               a page in place of JSON (status 200, or `fail`)
 *     drop?: true,                               cuts the connection
 *     hang?: true,                               never answers
 *     delay?: ms }                               alone or with any of the above. On its own, the
 *                                                answer is created at once, but sent later
 * GET  /__control/log       what arrived, in order: { route, body, outcome, status }. Passwords are
 *                           masked. `outcome` is 'answered', 'refused', 'malformed' (the request was
 *                           wrong), 'prepared' (by `next`) or 'failed' (a fault of this server).
 * POST /__control/reset     restores the initial data, clears the log and all prepared answers.
 * POST /__control/settings  { update_required?: boolean, clean_cache?: text } of the version check,
 *                           { company?: code, settings?: {…} } changes a company's settings,
 *                           { feed_blocks?: 30 } sets the length of the home feed,
 *                           { daily_question?: false } hides the question of the day,
 *                           { notices_seen?: boolean } marks all messages so far as seen or not.
 *                           Home pops up those that aren't,
 *                           { battles_end?: ['lost', …] } sets the results of a member's next
 *                           battles: 'won', 'lost' (a colleague answers later) or 'finish' (a
 *                           colleague never answers). By default, these alternate,
 *                           { battles_age?: ms } makes all battles that much older,
 *                           { expire?: e-mail } invalidates all tokens of that member.
 */

import type { FastifyInstance } from 'fastify';
import type { RawSettings } from '../../src/records/settings/raw.ts';
import { age } from '../world/battles.ts';
import type { Ending } from '../world/colleagues.ts';
import { companyByCode } from '../world/lookups.ts';
import type { World } from '../world/types.ts';

export type Prepared = {
  route: string;
  times?: number;
  refuse?: { code: string; message: string; status?: number };
  fail?: number;
  html?: boolean;
  drop?: boolean;
  hang?: boolean;
  delay?: number;
};
type Outcome = 'answered' | 'refused' | 'malformed' | 'prepared' | 'failed' | 'waiting';
export type LogEntry = {
  route: string;
  body: Record<string, unknown>;
  outcome: Outcome;
  status?: number;
  message?: string;
};
export type Control = {
  log: LogEntry[];
  prepared: Prepared[];
  /** Called for each malformed request and each error of this server. */
  report: (message: string) => void;
};

type Settings = {
  update_required?: boolean;
  clean_cache?: string;
  company?: string;
  settings?: RawSettings;
  feed_blocks?: number;
  daily_question?: boolean;
  notices_seen?: boolean;
  battles_end?: Ending[];
  battles_age?: number;
  expire?: string;
};

const withSlash = (route: string) => `/${route.replace(/^\/+/, '')}`;

export function masked(body: Record<string, unknown>): Record<string, unknown> {
  return 'password' in body && body.password ? { ...body, password: '•••' } : { ...body };
}

export function takePrepared(control: Control, route: string): Prepared | undefined {
  const index = control.prepared.findIndex((entry) => entry.route === withSlash(route));
  const entry = control.prepared[index];
  if (!entry) return undefined;
  entry.times = (entry.times ?? 1) - 1;
  if (entry.times < 1) control.prepared.splice(index, 1);
  return entry;
}

function changeSettings(world: World, wanted: Settings) {
  if (wanted.update_required !== undefined) world.version.update_required = wanted.update_required;
  if (wanted.clean_cache !== undefined) world.version.clean_cache = wanted.clean_cache;
  if (wanted.feed_blocks !== undefined) world.feedBlocks = wanted.feed_blocks;
  if (wanted.daily_question !== undefined) world.hidesDailyQuestion = !wanted.daily_question;
  if (wanted.notices_seen !== undefined) {
    const { companies } = world;
    const notices = companies.flatMap(({ members }) => members.flatMap((member) => member.notices));
    for (const notice of notices) notice.viewed = wanted.notices_seen;
  }
  if (wanted.battles_end) world.endings = wanted.battles_end;
  if (wanted.battles_age)
    for (const { battles } of world.companies) age(battles, wanted.battles_age);
  if (wanted.settings) {
    const company = wanted.company ? companyByCode(world, wanted.company) : world.companies[0];
    Object.assign(company?.settings ?? {}, wanted.settings);
  }
  if (wanted.expire) {
    const members = world.companies.flatMap((company) => company.members);
    for (const member of members) if (member.email === wanted.expire) member.tokenSeries += 1;
  }
}

export function addControl(
  app: FastifyInstance,
  control: Control,
  world: () => World,
  reset: () => void,
) {
  app.post<{ Body: Prepared }>('/__control/next', (request) => {
    control.prepared.push({ ...request.body, route: withSlash(request.body.route) });
    return { ok: true };
  });
  app.get('/__control/log', () => control.log);
  app.post('/__control/reset', () => {
    control.log.length = 0;
    control.prepared.length = 0;
    reset();
    return { ok: true };
  });
  app.post<{ Body: Settings }>('/__control/settings', (request) => {
    changeSettings(world(), request.body);
    return { ok: true };
  });
}
