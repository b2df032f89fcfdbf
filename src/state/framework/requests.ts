import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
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
  type: string;
  /** Where its flags stand. */
  path: ResultPayload['path'];
  /** Alike for the same request of the same session. */
  key: string;
}

/** Thrown where a run must end because the member has left meanwhile. */
const LEFT = new Error('The member has left');

function pick(args: Args, names: readonly PropertyKey[] = []): Record<string, unknown> {
  const given = args ?? {};
  return Object.fromEntries(
    names.filter((name) => String(name) in given).map((name) => [name, given[String(name)]]),
  );
}

/** The common road: the member's token, the row's fields, its route. */
async function post({ row, args }: Request, steps: Steps<Args>): Promise<unknown> {
  if (row.run) return row.run(steps);
  const token = typeof row.token === 'function' ? row.token(args) : undefined;
  const identity =
    row.token === 'none' ? {} : { authentification_token: token ?? (await steps.token()) };
  return steps.post({ ...identity, ...row.body?.(args) });
}

/**
 * Runs the request of every trigger: loading, the row's road, then success (an answer or a
 * refusal) or error. Dispatching a trigger gives a promise of its ending, which never rejects; the
 * trigger itself reaches no reducer.
 */
export function requests(
  domains: readonly Domain[],
  { http, storage, save }: Services,
): Middleware {
  const rows = new Map<string, [string, Row]>();
  for (const { table } of domains) {
    for (const [name, row] of Object.entries(table)) {
      rows.set(`${ENV.PROJECT_NAME}.${row.type}`, [name, row]);
    }
  }
  /** Raised whenever the signed-in app is left: older answers then concern nobody. */
  let session = 0;
  const underWay = new Map<string, Promise<Ending<unknown>>>();
  /** The last request of each operation, which alone may end its `loading` after a leave. */
  const latest = new Map<string, { key: string }>();

  return (api) => (next) => {
    function reach(): Surroundings {
      const dispatch = api.dispatch as Surroundings['dispatch'];
      return { storage, save, dispatch, getState: api.getState };
    }

    async function run(request: Request): Promise<Ending<unknown>> {
      const { row, args, type, path, key } = request;
      const begun = session;
      const mark = { key };
      const place = `${type} ${path[1]}`;
      latest.set(place, mark);
      const isLatest = () => latest.get(place) === mark;
      const isOfNoConcern = () => begun !== session || (row.latestOnly && !isLatest());
      const pass = (ending: string, payload: Partial<ResultPayload>) =>
        next({ type: `${type}:${ending}`, payload: { ...payload, path } });
      const steps: Steps<Args> = {
        ...reach(),
        args,
        token: () => storage.get('userToken'),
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

      function succeed(outcome: Outcome<unknown, unknown>): Ending<unknown> {
        pass('success', outcome);
        // Not awaited: the screen goes on while the device is written.
        void Promise.resolve()
          .then(() => row.after?.(outcome, reach()))
          .catch((error) => recordError(error));
        return outcome.isAvailable
          ? { status: 'answered', data: outcome.data }
          : { status: 'refused', message_app: outcome.message_app };
      }

      const carried = pick(args, row.carries);
      const isLocal = !row.route && !row.run;
      pass('loading', { args: carried });
      try {
        // A local operation has ended when its dispatch returns.
        const data = isLocal ? null : await post(request, steps);
        if (begun !== session) throw LEFT;
        return succeed({ isAvailable: true, data, args: carried });
      } catch (error) {
        if (error === LEFT) {
          if (isLatest()) pass('error', {});
          return { status: 'left' };
        }
        const failure = toFailure(error);
        if (failure.code === REFUSED && !row.refusalFails) {
          const { message_app } = failure;
          return succeed({ isAvailable: false, data: null, args: carried, message_app });
        }
        recordError(error);
        pass('error', { error: failure });
        return { status: 'failed', failure };
      }
    }

    return (action) => {
      const { type, payload } = action as UnknownAction & { payload: Args };
      const found = rows.get(type);
      if (!found) return next(action);
      const [name, row] = found;
      if (row.leaves?.(payload)) session += 1;
      const key = `${session} ${type} ${JSON.stringify(payload)}`;
      const path: ResultPayload['path'] = [row.entry ?? name, row.kind?.(payload)];
      const isLatest = latest.get(`${type} ${path[1]}`)?.key === key;
      const isJoined = !row.repeats && (!row.latestOnly || isLatest);
      const same = isJoined ? underWay.get(key) : undefined;
      if (same) return same;
      const request = { row, args: payload, type, path, key };
      const ending = run(request).finally(() => underWay.delete(key));
      underWay.set(key, ending);
      return ending;
    };
  };
}
