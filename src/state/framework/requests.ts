import type { Middleware, UnknownAction } from 'redux';
import { ENV } from '@/constants/env';
import type { Storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import { REFUSED, toFailure, unusableAnswer } from '@/services/failure';
import type { Http } from '@/services/http';
import type { Body } from '@/services/wire';
import type { Ask } from './createAction';
import type { Domain } from './domain';
import type { Ending, Row, RowContext, RunContext, SliceOf } from './operation';
import type { Outcome } from './outcomes';
import { type TrackedRequest, trackRequests } from './trackRequests';

interface Services {
  http: Http;
  storage: Storage;
  save(): Promise<void>;
  /** The signed-in member, who owns the requests and their answers. Null if nobody is signed in. */
  member(): { idmember?: number; authentification_token?: string } | null;
}

interface Run {
  row: Row;
  args: unknown;
  turn: TrackedRequest;
  around: RowContext<unknown>;
  /** The signed-in member's token, or the one stored by an older release. */
  token(): Promise<string | null>;
  /** Resolves once no other pending request may replace the token. */
  renewal(): Promise<unknown> | undefined;
  /** Maps the server's reason for a refusal to the domain's text key. */
  message(text: string): string;
  /** Hands an outcome to the reducers. */
  pass(kind: 'answered' | 'refused' | 'failed', outcome: Outcome): void;
}

/** Thrown to end a run whose answer no longer matters. */
const IGNORED = new Error('The answer no longer matters');

function runContextOf(run: Run, http: Http): RunContext<unknown, unknown> {
  const { row, args, around, turn, token, renewal } = run;
  const isIgnored = () => around.hasLeft() || (row.latestOnly && !turn.isLatest());
  let own: string | undefined;

  /**
   * After a password change, the server refuses the old token before the answer has brought the new
   * one. Waits for the new token; undefined if this wasn't the reason.
   */
  async function tokenAfter(error: unknown, { authentification_token: refused }: Body) {
    if (refused === undefined || refused !== own || toFailure(error).code !== 'KO-AUTH')
      return undefined;
    await renewal();
    const held = await token();
    return held === refused ? undefined : held;
  }

  return {
    ...around,
    args,
    async token() {
      turn.own();
      if (row.renews) await renewal();
      const held = await token();
      // The token may be another member's by now.
      if (!held || around.hasLeft()) throw IGNORED;
      own = held;
      return held;
    },
    async post<Reply>(body: Record<string, unknown>, route = row.route ?? '') {
      const { accept, isLarge, mayBeEmpty } = row;
      const ask = (fields: Body) => http.request({ route, body: fields, accept, isLarge });
      const answer = await ask(body)
        .catch(async (error) => {
          const authentification_token = await tokenAfter(error, body);
          if (!authentification_token || isIgnored()) throw error;
          return ask({ ...body, authentification_token });
        })
        .catch((error) => {
          throw isIgnored() ? IGNORED : error;
        });
      if (isIgnored()) throw IGNORED;
      const isWhole = accept || mayBeEmpty || Object(answer).response;
      if (!isWhole) throw unusableAnswer('The answer holds no response');
      return answer as Reply;
    },
  };
}

/** Sends the default request, or runs the row's own. */
async function answerTo(
  { row, args }: Run,
  context: RunContext<unknown, unknown>,
): Promise<unknown> {
  if (row.run) return row.run(context);
  const identity = row.token === 'none' ? {} : { authentification_token: await context.token() };
  return context.post({ ...identity, ...(row.body ? row.body(args) : Object(args)) });
}

function succeed({ row, args, around, turn, pass }: Run, data: unknown): Ending<unknown> {
  const isOvertaken = turn.arrive(row.weight?.(data));
  pass('answered', { data, args, isOvertaken });
  turn.adopt();
  // Not awaited: the screen needn't wait until the device has saved.
  const after = isOvertaken ? undefined : row.after;
  turn.settle(
    Promise.resolve()
      .then(() => after?.({ data, args }, around))
      .catch(recordError),
  );
  return { status: 'answered', data };
}

/** A refusal is an outcome like an answer; all else that goes wrong is a failure. */
function fail({ args, message, pass }: Run, error: unknown): Ending<unknown> {
  if (error === IGNORED) return { status: 'ignored' };
  recordError(error);
  const failure = toFailure(error);
  if (failure.code === REFUSED) {
    const { message_app } = failure;
    pass('refused', { args, message_app });
    return { status: 'refused', message: message_app && message(message_app) };
  }
  pass('failed', { error: failure });
  return { status: 'failed', failure };
}

/** Ends with an answer, a refusal or a failure. Never rejects. */
async function run(request: Run, http: Http): Promise<Ending<unknown>> {
  const { row, around, turn } = request;
  try {
    // Local operations must end before `dispatch` returns: no `await` before this line.
    if (!row.route && !row.run) return succeed(request, null);
    const answer = await answerTo(request, runContextOf(request, http));
    if (around.hasLeft()) throw IGNORED;
    return succeed(request, answer);
  } catch (error) {
    return fail(request, error);
  } finally {
    turn.end();
  }
}

/** The rows of all tables by the type of their trigger, each with its slice's name. */
function rowsByType(domains: Record<string, Domain>) {
  const rows = Object.entries(domains).flatMap(([slice, { table, message }]) =>
    Object.values(table).map((row) => ({ slice, row, message })),
  );
  return new Map(rows.map((found) => [`${ENV.PROJECT_NAME}.${found.row.type}`, found]));
}

/**
 * Runs the request of every trigger. Dispatching a trigger gives a promise of its ending; the
 * trigger itself reaches no reducer.
 */
export function requests(
  domains: Record<string, Domain>,
  { http, storage, save, member }: Services,
): Middleware<Ask, Record<string, SliceOf<unknown>>> {
  const rows = rowsByType(domains);
  const turns = trackRequests(() => member()?.idmember);
  let renewal: { hasLeft(): boolean; ending: Promise<unknown> } | undefined;
  /** The pending change of this member's token. After a log-out, nobody waits for it. */
  const pendingRenewal = () => (renewal?.hasLeft() ? undefined : renewal?.ending);

  return (api) => (next) => (action) => {
    const { type, payload: args } = action as UnknownAction;
    const found = rows.get(type);
    if (!found) return next(action);
    const { slice, row, message } = found;
    const joined = turns.join(row, args);
    if (joined) return joined;
    const turn = turns.begin(row, args);
    const earlier = pendingRenewal();
    const request: Run = {
      row,
      args,
      turn,
      message,
      token: async () => {
        const { authentification_token } = member() ?? {};
        if (authentification_token) return authentification_token;
        await turns.settled();
        return storage.get('userToken');
      },
      // A renewal only waits for earlier ones: two must not wait for each other.
      renewal: () => (row.renews ? earlier : pendingRenewal()),
      around: {
        storage,
        save,
        dispatch: api.dispatch,
        slice: () => api.getState()[slice] as SliceOf<unknown>,
        hasLeft: turn.hasLeft,
      },
      pass: (outcome, payload) => next({ type: `${type}:${outcome}`, payload }),
    };
    const ending = turn.run(run(request, http));
    if (row.renews) renewal = { hasLeft: turn.hasLeft, ending };
    return ending;
  };
}
