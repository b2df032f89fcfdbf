import type { Middleware, UnknownAction } from 'redux';
import { ENV } from '@/constants/env';
import type { Storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import { REFUSED, toFailure } from '@/services/failure';
import type { Http } from '@/services/http';
import type { Ask } from './createAction';
import type { Ending, Row, SliceOf, Steps, Surroundings } from './operation';
import type { Outcome } from './outcomes';

interface Services {
  http: Http;
  storage: Storage;
  save(): Promise<void>;
}

interface Run {
  row: Row;
  args: unknown;
  around: Surroundings<unknown>;
  /** Whether the same operation has not been asked for again since. */
  isLatest(): boolean;
  /** Hands an outcome to the reducers. */
  pass(kind: 'loading' | 'success' | 'error', outcome?: Partial<Outcome>): void;
}

/** Thrown where a run must end because its answer concerns nobody any more. */
const LEFT = new Error('The member has left');

function stepsOf({ row, args, around, isLatest }: Run, http: Http): Steps<unknown, unknown> {
  const isOfNoConcern = () => around.hasLeft() || (row.latestOnly && !isLatest());
  return {
    ...around,
    args,
    token: () => around.storage.get('userToken'),
    async post<Reply>(body: Record<string, unknown>) {
      const { route = '', timeout } = row;
      const answer = await http.request({ route, body, timeout }).catch((error) => {
        throw isOfNoConcern() ? LEFT : error;
      });
      if (isOfNoConcern()) throw LEFT;
      return answer as Reply;
    },
    abandon() {
      throw LEFT;
    },
  };
}

/** The common road: the member's token, the row's fields, its route. */
async function answerTo({ row, args }: Run, steps: Steps<unknown, unknown>): Promise<unknown> {
  if (row.run) return row.run(steps);
  const token = typeof row.token === 'function' ? row.token(args) : undefined;
  const identity =
    row.token === 'none' ? {} : { authentification_token: token ?? (await steps.token()) };
  return steps.post({ ...identity, ...row.body?.(args) });
}

function succeed({ row, args, around, pass }: Run, data: unknown): Ending<unknown> {
  pass('success', { isAvailable: true, data, args });
  // Not awaited: the screen goes on while the device is written.
  void Promise.resolve()
    .then(() => row.after?.({ data, args }, around))
    .catch(recordError);
  return { status: 'answered', data };
}

/** A refusal is an outcome like an answer; all else that goes wrong is a failure. */
function fail({ args, isLatest, pass }: Run, error: unknown): Ending<unknown> {
  if (error === LEFT) {
    if (isLatest()) pass('error');
    return { status: 'left' };
  }
  const failure = toFailure(error);
  if (failure.code === REFUSED) {
    const { message_app } = failure;
    pass('success', { isAvailable: false, args, message_app });
    return { status: 'refused', message_app };
  }
  recordError(error);
  pass('error', { error: failure });
  return { status: 'failed', failure };
}

/** Loading, then success (an answer or a refusal) or error. Never rejects. */
async function run(request: Run, http: Http): Promise<Ending<unknown>> {
  const { row, around, pass } = request;
  pass('loading');
  try {
    // A local operation has ended when its dispatch returns.
    if (!row.route && !row.run) return succeed(request, null);
    const answer = await answerTo(request, stepsOf(request, http));
    if (around.hasLeft()) throw LEFT;
    return succeed(request, answer);
  } catch (error) {
    return fail(request, error);
  }
}

/** The rows of all tables by the type of their trigger, each with its name and its slice's. */
function rowsByType(domains: Record<string, { table: Record<string, Row> }>) {
  const rows = Object.entries(domains).flatMap(([slice, { table }]) =>
    Object.entries(table).map(([name, row]) => ({ slice, name, row })),
  );
  return new Map(rows.map((found) => [`${ENV.PROJECT_NAME}.${found.row.type}`, found]));
}

/**
 * Runs the request of every trigger. Dispatching a trigger gives a promise of its ending; the
 * trigger itself reaches no reducer.
 */
export function requests(
  domains: Parameters<typeof rowsByType>[0],
  { http, storage, save }: Services,
): Middleware<Ask, Record<string, SliceOf<unknown>>> {
  const rows = rowsByType(domains);
  /** Raised whenever the signed-in app is left: older answers then concern nobody. */
  let session = 0;
  const underWay = new Map<string, Promise<Ending<unknown>>>();
  /** The last request of each operation, which alone may end its `loading` after a leave. */
  const latest = new Map<string, { key: string }>();

  return (api) => (next) => (action) => {
    const { type, payload: args } = action as UnknownAction;
    const found = rows.get(type);
    if (!found) return next(action);
    const { slice, name, row } = found;
    if (row.leaves?.(args)) session += 1;
    const begun = session;
    const kind = row.kind?.(args);
    const place = `${type} ${kind}`;
    const mark = { key: `${begun} ${type} ${JSON.stringify(args)}` };
    const isJoined = !row.repeats && (!row.latestOnly || latest.get(place)?.key === mark.key);
    const same = isJoined ? underWay.get(mark.key) : undefined;
    if (same) return same;
    latest.set(place, mark);

    const path: Outcome['path'] = [row.entry ?? name, kind];
    const around: Surroundings<unknown> = {
      storage,
      save,
      dispatch: api.dispatch,
      slice: () => api.getState()[slice] as SliceOf<unknown>,
      hasLeft: () => begun !== session,
    };
    const request: Run = {
      row,
      args,
      around,
      isLatest: () => latest.get(place) === mark,
      pass: (what, outcome) => next({ type: `${type}:${what}`, payload: { ...outcome, path } }),
    };
    const ending = run(request, http).finally(() => underWay.delete(mark.key));
    underWay.set(mark.key, ending);
    return ending;
  };
}
