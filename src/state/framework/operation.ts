import type { UnknownAction } from 'redux';
import type { Storage } from '@/platform/storage';
import type { Failure } from '@/services/failure';
import type { Body } from '@/services/wire';

/** How a request ended, for its caller. */
export type Ending<Answer> =
  | { status: 'answered'; data: Answer }
  /** `message`: why, in the server's words or as the domain's text key; see `createDomain`. */
  | { status: 'refused'; message?: string }
  | { status: 'failed'; failure: Failure }
  /** Ignored: the member has left meanwhile, or a later request has replaced this one. */
  | { status: 'ignored' };

/** An ending without an answer. */
export type Failed = Extract<Ending<never>, { status: 'refused' | 'failed' }>;

/** A slice, as the rows of its table receive it. */
export interface SliceOf<Data> {
  /** What went wrong with the last request of each operation. */
  errors: Record<string, unknown>;
  data: Data;
}

/** What an outcome changes: entries of `errors` and `data`, each replaced whole. */
export interface Changes<Data> {
  errors?: Record<string, unknown>;
  data?: Partial<Data>;
}

/** Everything that a row may reach outside its slice. */
export interface RowContext<Data> {
  storage: Storage;
  dispatch(action: UnknownAction): unknown;
  /** The slice as it is now. */
  slice(): SliceOf<Data>;
  /** Saves the state now instead of within a second. Fails when the device is full. */
  save(): Promise<void>;
  /** Whether the member has left since the request: then save nothing of its answer. */
  hasLeft(): boolean;
}

export interface RunContext<Data, Args> extends RowContext<Data> {
  args: Args;
  /** The signed-in member's token. Ends the run if nobody is signed in. */
  token(): Promise<string>;
  /**
   * Posts to the row's route or to another one. Ends the run if the member has left meanwhile, so
   * that the code after it never writes for the wrong member.
   */
  post<Reply>(body: Body, route?: string): Promise<Reply>;
}

interface Answered<Args, Answer> {
  args: Args;
  data: Answer;
}

interface Refused<Args> {
  args: Args;
  /** The server's reason. */
  message_app?: string;
}

interface Operation<Data, Args, Answer> {
  /** Type of the trigger, without the project's name. */
  type: string;
  /** Without a `route` or a `run` the operation is local, and succeeds at once. */
  route?: string;
  /** MIME type of an answer that isn't JSON. It arrives as text. */
  accept?: string;
  /**
   * Accepts an answer without a `response`: it isn't read, or means that there is nothing. For all
   * other rows, a missing `response` is a server error.
   */
  mayBeEmpty?: Answer extends { response: unknown } ? never : true;
  /** Which token to send; by default the stored one. */
  token?: 'none';
  /** The fields to send; by default the arguments as they are. */
  body?(args: Args): Body;
  /**
   * Changes something on the server. Reads sent afterwards don't join older pending ones, and a
   * covered screen still learns how the change ended (see `useRequest`).
   */
  changes?: boolean;
  /**
   * May replace the member's token. While it is pending, a refused token doesn't mean that the
   * session has ended, and the next operation of this kind waits for the new token.
   */
  renews?: boolean;
  /** Sends identical requests even while one is pending: like, unlike, like again. */
  repeats?: boolean;
  /** The answer may be megabytes: identical requests join a pending one however long it takes. */
  isLarge?: boolean;
  /** Only the latest request counts: late answers to earlier ones are ignored. */
  latestOnly?: boolean;
  /**
   * If answers arrive out of order, the one requested last counts, unless the other weighs more.
   * Without weights, only requests with the same arguments are compared.
   */
  weight?(answer: Answer): number;
  /**
   * `app`: leaves the signed-in app, so answers to earlier requests are ignored. `signIn`: gives up a
   * sign-in, so only answers to requests without the member's token are.
   */
  leaves?: 'app' | 'signIn';
  /** What an answer changes. Only for data that several screens read or the next start needs. */
  apply?(slice: SliceOf<Data>, answered: Answered<Args, Answer>): Changes<Data>;
  /** What a refusal changes; a failure changes nothing but `errors`. */
  refuse?(slice: SliceOf<Data>, refused: Refused<Args>): Changes<Data>;
  /** Replaces the default request. */
  run?(context: RunContext<Data, Args>): Promise<Answer>;
  /** Side effects outside the store, once the answer is in it. */
  after?(answered: Answered<Args, Answer>, surroundings: RowContext<Data>): unknown;
}

/** A row of any kind, for code that handles whole tables. */
// biome-ignore lint/suspicious/noExplicitAny: what it takes and answers differs from row to row.
export type Row = Operation<any, any, any>;

/** A row without an answer type must be local or declare `mayBeEmpty`. */
type Unread<Answer> = unknown extends Answer ? { route?: never } | { mayBeEmpty: true } : unknown;

/** A row with the types of its arguments and its answer; see `operations`. */
type Declared<Data, Args, Answer> = Operation<Data, Args, Answer> & {
  readonly answers?: Answer;
  readonly takes?: (args: Args) => void;
};

/**
 * Declares the rows of a domain's table, each with the types of its arguments and its answer:
 * `const operation = operations<FeedsData>()`, then
 * `getFeeds: operation<void, FeedAnswer>({ type: 'feeds/get', … })`.
 */
export function operations<Data>() {
  return <Args = void, Answer = unknown>(
    row: Operation<Data, Args, Answer> & Unread<Answer>,
  ): Declared<Data, Args, Answer> => row;
}
