import type { UnknownAction } from 'redux';
import type { Storage } from '@/platform/storage';
import type { Failure } from '@/services/failure';
import type { Body } from '@/services/wire';

/** How a request ended, as the reducer and the `after` step see it. */
export interface Outcome<Args, Answer> {
  /** False after a refusal by the server. */
  isAvailable: boolean;
  /** Null after a refusal. */
  data: Answer | null;
  /** Those of the trigger's arguments that the row's `carries` names. */
  args: Partial<Args>;
  /** The server's words on a refusal. */
  message_app?: string;
}

/** How a request ended, as the screen that sent it sees it. */
export type Ending<Answer> =
  | { status: 'answered'; data: Answer | null }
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
export interface Surroundings {
  storage: Storage;
  dispatch(action: UnknownAction): unknown;
  getState(): unknown;
  /** Puts the state on the device now, not within the next second. */
  save(): Promise<void>;
  /** Whether the member has left the signed-in app since: nothing may be kept of the answer. */
  hasLeft(): boolean;
}

export interface Steps<Args> extends Surroundings {
  args: Args;
  /** The stored token of the signed-in member. */
  token(): Promise<string | null>;
  /**
   * Posts the row's route. When the member has left the signed-in app before the answer came, the
   * run ends here: nothing behind this line writes for the wrong member.
   */
  post(body: Body): Promise<unknown>;
  /** Ends the run without an outcome: the answer concerns nobody any more. */
  abandon(): never;
}

export interface Operation<Data, Args, Answer, Kind extends string = never> {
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
  /** Arguments that travel on with the outcome. Never a password. */
  carries?: readonly (keyof Args)[];
  /** Two of the same at once are two requests (a like given, taken back, given again). */
  repeats?: boolean;
  /** Only the last request counts: one asked before it writes nothing when its answer comes late. */
  latestOnly?: boolean;
  /** A refusal is kept as a failure, like any other. */
  refusalFails?: boolean;
  /** Leaves the signed-in app: what was asked before concerns nobody any more. */
  leaves?(args: Args): boolean;
  /** What an answer changes beside the common flags. */
  apply?(slice: SliceOf<Data>, outcome: Outcome<Args, Answer>): Changes<Data>;
  /** What a refusal changes beside the common flags; a failure changes nothing else. */
  refuse?(slice: SliceOf<Data>, outcome: Outcome<Args, Answer>): Changes<Data>;
  /** The odd ones' own road from the trigger to the answer. */
  run?(steps: Steps<Args>): Promise<Answer>;
  /** What reaches outside the store once the answer is in it. */
  after?(outcome: Outcome<Args, Answer>, surroundings: Surroundings): unknown;
}

/** A row together with what its answer is; see `operations`. */
export type Declared<Data, Args, Answer, Kind extends string> = Operation<
  Data,
  Args,
  Answer,
  Kind
> & {
  readonly answers?: Answer;
  readonly takes?: (args: Args) => void;
};

/**
 * Declares the rows of a domain's table, each with the arguments that it takes and the answer that
 * it gives: `const operation = operations<FeedsData>()`, then
 * `getFeeds: operation<void, Answer<RawFeed[]>>({ type: 'feeds/get', … })`.
 */
export function operations<Data>() {
  return <Args = void, Answer = unknown, Kind extends string = never>(
    row: Operation<Data, Args, Answer, Kind>,
  ): Declared<Data, Args, Answer, Kind> => row;
}
