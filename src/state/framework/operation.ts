import type { UnknownAction } from 'redux';
import type { Storage } from '@/platform/storage';
import type { Failure } from '@/services/failure';
import type { Body } from '@/services/wire';

/** How a request ended, as whoever sent it sees it. */
export type Ending<Answer> =
  | { status: 'answered'; data: Answer }
  /** `message`: why, in the server's words or as the domain's text key; see `createDomain`. */
  | { status: 'refused'; message?: string }
  | { status: 'failed'; failure: Failure }
  /** The member signed out or changed account meanwhile: the answer concerns nobody. */
  | { status: 'left' };

/** An ending without an answer. */
export type Failed = Extract<Ending<never>, { status: 'refused' | 'failed' }>;

/** A slice as the rows of its table see it. */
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
  /** Puts the state on the device now, not within the next second. Fails when the device is full. */
  save(): Promise<void>;
  /** Whether the member has left the signed-in app since: nothing may be kept of the answer. */
  hasLeft(): boolean;
}

export interface RunContext<Data, Args> extends RowContext<Data> {
  args: Args;
  /** The stored token of the signed-in member. Where nobody is signed in, the run ends here. */
  token(): Promise<string>;
  /**
   * Posts the row's route, or another one. When the member has left the signed-in app before the
   * answer came, the run ends here: nothing behind this line writes for the wrong member.
   */
  post<Reply>(body: Body, route?: string): Promise<Reply>;
}

interface Answered<Args, Answer> {
  args: Args;
  data: Answer;
}

interface Refused<Args> {
  args: Args;
  /** The server's words. */
  message_app?: string;
}

interface Operation<Data, Args, Answer> {
  /** Type of the trigger, without the project's name. */
  type: string;
  /** Without a route or a `run` the operation is local: its success follows at once. */
  route?: string;
  /** How long to wait for the answer, in milliseconds, when somebody watches a spinner meanwhile. */
  timeout?: number;
  /** Another kind of answer than JSON, which then arrives as a text. */
  accept?: string;
  /**
   * An answer without a `response` is one too: nobody reads it, or it says that there is nothing.
   * For all other rows it is a fault of the server.
   */
  mayBeEmpty?: Answer extends { response: unknown } ? never : true;
  /** Where the member's token comes from; the stored one when nothing is said. */
  token?: 'none' | ((args: Args) => string | undefined);
  /** Without it the arguments are sent as they are. */
  body?(args: Args): Body;
  /**
   * Changes something on the server. What is read afterwards is asked anew, not joined to a reading
   * that left before, and the ending waits for a screen that was covered meanwhile.
   */
  changes?: boolean;
  /**
   * May replace the member's token: until it has ended, a refused one says nothing, and the next of
   * this kind waits for its token.
   */
  renews?: boolean;
  /** Two of the same at once are two requests (a like given, taken back, given again). */
  repeats?: boolean;
  /** Its answer may be megabytes and take long: whoever asks again waits for it too. */
  isLarge?: boolean;
  /** Only the last request counts: one asked before it writes nothing when its answer comes late. */
  latestOnly?: boolean;
  /**
   * Of two answers that cross on their way the one asked for last counts, unless the other weighs
   * more. Without weights that holds among requests with the same arguments.
   */
  weight?(answer: Answer): number;
  /** Leaves the signed-in app: what was asked before concerns nobody any more. */
  leaves?: boolean;
  /** What an answer changes. Only for what several screens read, or the next start must find. */
  apply?(slice: SliceOf<Data>, answered: Answered<Args, Answer>): Changes<Data>;
  /** What a refusal changes; a failure changes nothing but `errors`. */
  refuse?(slice: SliceOf<Data>, refused: Refused<Args>): Changes<Data>;
  /** The odd ones' own road from the trigger to the answer. */
  run?(context: RunContext<Data, Args>): Promise<Answer>;
  /** What reaches outside the store once the answer is in it. */
  after?(answered: Answered<Args, Answer>, surroundings: RowContext<Data>): unknown;
}

/** A row of any kind, as those see it who go through whole tables. */
// biome-ignore lint/suspicious/noExplicitAny: what it takes and answers differs from row to row.
export type Row = Operation<any, any, any>;

/** Who declares no answer has none read: only what asks the server has to say so. */
type Unread<Answer> = unknown extends Answer ? { route?: never } | { mayBeEmpty: true } : unknown;

/** A row together with what it takes and what its answer is; see `operations`. */
type Declared<Data, Args, Answer> = Operation<Data, Args, Answer> & {
  readonly answers?: Answer;
  readonly takes?: (args: Args) => void;
};

/**
 * Declares the rows of a domain's table, each with the arguments that it takes and the answer that
 * it gives: `const operation = operations<FeedsData>()`, then
 * `getFeeds: operation<void, FeedAnswer>({ type: 'feeds/get', … })`.
 */
export function operations<Data>() {
  return <Args = void, Answer = unknown>(
    row: Operation<Data, Args, Answer> & Unread<Answer>,
  ): Declared<Data, Args, Answer> => row;
}
