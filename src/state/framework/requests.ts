import type { Middleware, UnknownAction } from 'redux';
import { ENV } from '@/constants/env';
import type { Storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import { REFUSED, toFailure } from '@/services/failure';
import type { Http } from '@/services/http';
import type { ResultPayload } from './domain';
import type { Ending, Operation, Outcome, Steps, Surroundings } from './operation';

export interface Services {
  http: Http;
  storage: Storage;
  save(): Promise<void>;
}

// biome-ignore lint/suspicious/noExplicitAny: a table holds rows of every kind.
type Row = Operation<any, any, any, any>;

interface Domain {
  table: Record<string, Row>;
}

type Args = Record<string, unknown> | undefined;

interface Request {
  row: Row;
  args: Args;
  around: Surroundings;
  /** Whether the same operation has not been asked for again since. */
  isLatest(): boolean;
  /** Hands an outcome to the reducers. */
  pass(outcome: 'loading' | 'success' | 'error', payload: Partial<ResultPayload>): void;
}

/** Thrown where a run must end because its answer concerns nobody any more. */
const LEFT = new Error('The member has left');

function pick(args: Args, names: readonly PropertyKey[] = []): Record<string, unknown> {
  const given = args ?? {};
  return Object.fromEntries(
    names.filter((name) => String(name) in given).map((name) => [name, given[String(name)]]),
  );
}

function stepsOf({ row, args, around, isLatest }: Request, http: Http): Steps<Args> {
  const isOfNoConcern = () => around.hasLeft() || (row.latestOnly && !isLatest());
  return {
    ...around,
    args,
    token: () => around.storage.get('userToken'),
    async post(body) {
      const { route = '', timeout } = row;
      const answer = await http.request({ route, body, timeout }).catch((error) => {
        throw isOfNoConcern() ? LEFT : error;
      });
      if (isOfNoConcern()) throw LEFT;
      return answer;
    },
    abandon() {
      throw LEFT;
    },
  };
}

/** The common road: the member's token, the row's fields, its route. */
async function answerTo({ row, args }: Request, steps: Steps<Args>): Promise<unknown> {
  if (row.run) return row.run(steps);
  const token = typeof row.token === 'function' ? row.token(args) : undefined;
  const identity =
    row.token === 'none' ? {} : { authentification_token: token ?? (await steps.token()) };
  return steps.post({ ...identity, ...row.body?.(args) });
}

function succeed(
  { row, around, pass }: Request,
  outcome: Outcome<unknown, unknown>,
): Ending<unknown> {
  pass('success', outcome);
  // Not awaited: the screen goes on while the device is written.
  void Promise.resolve()
    .then(() => row.after?.(outcome, around))
    .catch(recordError);
  return outcome.isAvailable
    ? { status: 'answered', data: outcome.data }
    : { status: 'refused', message_app: outcome.message_app };
}

/** An answer or a refusal; whatever else happens is thrown. */
async function outcomeOf(request: Request, http: Http): Promise<Outcome<unknown, unknown>> {
  const { row, args, around } = request;
  const carried = pick(args, row.carries);
  try {
    const data = await answerTo(request, stepsOf(request, http));
    if (around.hasLeft()) throw LEFT;
    return { isAvailable: true, data, args: carried };
  } catch (error) {
    const { code, message_app } = toFailure(error);
    if (code !== REFUSED || row.refusalFails) throw error;
    return { isAvailable: false, data: null, args: carried, message_app };
  }
}

/** Loading, then success (an answer or a refusal) or error. Never rejects. */
async function run(request: Request, http: Http): Promise<Ending<unknown>> {
  const { row, args, isLatest, pass } = request;
  const carried = pick(args, row.carries);
  pass('loading', { args: carried });
  try {
    // A local operation has ended when its dispatch returns.
    const isLocal = !row.route && !row.run;
    const done = { isAvailable: true, data: null, args: carried };
    return succeed(request, isLocal ? done : await outcomeOf(request, http));
  } catch (error) {
    if (error === LEFT) {
      if (isLatest()) pass('error', {});
      return { status: 'left' };
    }
    const failure = toFailure(error);
    recordError(error);
    pass('error', { error: failure });
    return { status: 'failed', failure };
  }
}

function rowsByType(domains: readonly Domain[]): Map<string, [name: string, row: Row]> {
  const rows = domains.flatMap(({ table }) => Object.entries(table));
  return new Map(rows.map(([name, row]) => [`${ENV.PROJECT_NAME}.${row.type}`, [name, row]]));
}

/**
 * Runs the request of every trigger. Dispatching a trigger gives a promise of its ending; the
 * trigger itself reaches no reducer.
 */
export function requests(
  domains: readonly Domain[],
  { http, storage, save }: Services,
): Middleware {
  const rows = rowsByType(domains);
  /** Raised whenever the signed-in app is left: older answers then concern nobody. */
  let session = 0;
  const underWay = new Map<string, Promise<Ending<unknown>>>();
  /** The last request of each operation, which alone may end its `loading` after a leave. */
  const latest = new Map<string, { key: string }>();

  return (api) => (next) => (action) => {
    const { type, payload } = action as UnknownAction & { payload: Args };
    const found = rows.get(type);
    if (!found) return next(action);
    const [name, row] = found;
    if (row.leaves?.(payload)) session += 1;
    const begun = session;
    const kind = row.kind?.(payload);
    const place = `${type} ${kind}`;
    const mark = { key: `${begun} ${type} ${JSON.stringify(payload)}` };
    const isJoined = !row.repeats && (!row.latestOnly || latest.get(place)?.key === mark.key);
    const same = isJoined ? underWay.get(mark.key) : undefined;
    if (same) return same;
    latest.set(place, mark);

    const path: ResultPayload['path'] = [row.entry ?? name, kind];
    const dispatch = api.dispatch as Surroundings['dispatch'];
    const hasLeft = () => begun !== session;
    const request: Request = {
      row,
      args: payload,
      around: { storage, save, dispatch, getState: api.getState, hasLeft },
      isLatest: () => latest.get(place) === mark,
      pass: (outcome, given) => next({ type: `${type}:${outcome}`, payload: { ...given, path } }),
    };
    const ending = run(request, http).finally(() => underWay.delete(mark.key));
    underWay.set(mark.key, ending);
    return ending;
  };
}
