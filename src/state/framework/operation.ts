import type { UnknownAction } from 'redux';
import type { Storage } from '@/platform/storage';
import type { Failure } from '@/services/failure';
import type { Body } from '@/services/wire';

/** How a request ended, as whoever sent it sees it. */
export type Ending<Answer> =
  | { status: 'answered'; data: Answer }
  | { status: 'refused'; message_app?: string }
  | { status: 'failed'; failure: Failure }
  /** The member signed out or changed account meanwhile: the answer concerns nobody. */
  | { status: 'left' };

export type Flags = Record<string, unknown>;

/** A slice as the rows of its table see it. */
export interface SliceOf<Data> {
  loading: Flags;
  errors: Flags;
  available: Flags;
  message: Flags;
  data: Data;
}

/** What an outcome changes: entries of the groups, each replaced whole. */
export interface Changes<Data> {
  loading?: Flags;
  errors?: Flags;
  available?: Flags;
  message?: Flags;
  data?: Partial<Data>;
}

/** Everything that a row may reach outside its slice. */
export interface Surroundings<Data> {
  storage: Storage;
  dispatch(action: UnknownAction): unknown;
  /** The slice as it is now. */
  slice(): SliceOf<Data>;
  /** Puts the state on the device now, not within the next second. Fails when the device is full. */
  save(): Promise<void>;
  /** Whether the member has left the signed-in app since: nothing may be kept of the answer. */
  hasLeft(): boolean;
}

export interface Steps<Data, Args> extends Surroundings<Data> {
  args: Args;
  /** The stored token of the signed-in member. */
  token(): Promise<string | null>;
  /**
   * Posts the row's route. When the member has left the signed-in app before the answer came, the
   * run ends here: nothing behind this line writes for the wrong member.
   */
  post<Reply>(body: Body): Promise<Reply>;
  /** Ends the run without an outcome: the answer concerns nobody any more. */
  abandon(): never;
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

interface Operation<Data, Args, Answer, Kind extends string = never> {
  /** Type of the trigger, without the project's name. */
  type: string;
  /** Without a route or a `run` the operation is local: its success follows at once. */
  route?: string;
  /** How long to wait for the answer, in milliseconds, when somebody watches a spinner meanwhile. */
  timeout?: number;
  /** Where the member's token comes from; the stored one when nothing is said. */
  token?: 'none' | ((args: Args) => string | undefined);
  body?(args: Args): Body;
  /** The entry that its flags stand under, when not its own name. */
  entry?: string;
  /** For lists of several kinds: each kind has flags of its own. */
  kinds?: readonly Kind[];
  kind?(args: Args): Kind;
  /** Two of the same at once are two requests (a like given, taken back, given again). */
  repeats?: boolean;
  /** Only the last request counts: one asked before it writes nothing when its answer comes late. */
  latestOnly?: boolean;
  /** Leaves the signed-in app: what was asked before concerns nobody any more. */
  leaves?(args: Args): boolean;
  /** What an answer changes beside the common flags. */
  apply?(slice: SliceOf<Data>, answered: Answered<Args, Answer>): Changes<Data>;
  /** What a refusal changes beside the common flags; a failure changes nothing else. */
  refuse?(slice: SliceOf<Data>, refused: Refused<Args>): Changes<Data>;
  /** The odd ones' own road from the trigger to the answer. */
  run?(steps: Steps<Data, Args>): Promise<Answer>;
  /** What reaches outside the store once the answer is in it. */
  after?(answered: Answered<Args, Answer>, surroundings: Surroundings<Data>): unknown;
}

/** A row of any kind, as those see it who go through whole tables. */
// biome-ignore lint/suspicious/noExplicitAny: what it takes and answers differs from row to row.
export type Row = Operation<any, any, any, any>;

/** A row together with what it takes and what its answer is; see `operations`. */
type Declared<Data, Args, Answer, Kind extends string> = Operation<Data, Args, Answer, Kind> & {
  readonly answers?: Answer;
  readonly takes?: (args: Args) => void;
};

/**
 * Declares the rows of a domain's table, each with the arguments that it takes and the answer that
 * it gives: `const operation = operations<FeedsData>()`, then
 * `getFeeds: operation<void, FeedAnswer>({ type: 'feeds/get', … })`.
 */
export function operations<Data>() {
  return <Args = void, Answer = unknown, Kind extends string = never>(
    row: Operation<Data, Args, Answer, Kind>,
  ): Declared<Data, Args, Answer, Kind> => row;
}
