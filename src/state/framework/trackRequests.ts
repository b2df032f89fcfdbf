import type { Ending, Row } from './operation';

type Promised = Promise<Ending<unknown>>;

/** A read that takes longer may have failed: send a new one instead of joining it. */
const MAX_JOIN_MS = 5000;

/** A request, and its order among the others. */
export interface TrackedRequest {
  /** Whether the member has left since, or another one has signed in. */
  hasLeft(): boolean;
  /** The request has the signed-in member's token. */
  own(): void;
  /** Whether this is the operation's latest request. */
  isLatest(): boolean;
  /** Registers the answer. Returns true if a later request has already brought a newer one. */
  arrive(weight?: number): boolean;
  /** From now on the request belongs to the member signed in, perhaps by this very answer. */
  adopt(): void;
  /** Registers the row's `after`: `settled` waits for that of a log-out. */
  settle(work: Promise<unknown>): void;
  end(): void;
  run(ending: Promised): Promised;
}

interface Joinable {
  ending: Promised;
  hasLeft(): boolean;
  version: number;
  number: number;
  since: number;
}

/** Tracks the order of requests, to decide what a late answer may change. */
export function trackRequests(owner: () => unknown) {
  let count = 0;
  let running = 0;
  /** Raised when a member leaves: answers to older requests are then ignored. */
  let session = 0;
  /** Also raised when a sign-in is given up: only requests with the member's token then count. */
  let attempt = 0;
  /** Raised when a change on the server has ended: reads sent earlier may not include it. */
  let version = 0;
  /** The pending clean-up of the device after the last log-out. */
  let leaving: Promise<unknown> = Promise.resolve();
  const underWay = new Map<string, Joinable>();
  const latest = new Map<string, number>();
  /** The newest answers, kept while older requests may be pending. */
  const newest = new Map<string, { number: number; weight: number }>();

  const keyOf = ({ type }: Row, args: unknown) =>
    `${session} ${owner()} ${type} ${JSON.stringify(args)}`;

  return {
    /**
     * The ending of an identical pending request, if its answer will be as fresh as a new one's.
     */
    join(row: Row, args: unknown): Promised | undefined {
      const same = underWay.get(keyOf(row, args));
      if (!same || same.hasLeft() || row.repeats || row.leaves) return undefined;
      const isLatest = latest.get(row.type) === same.number;
      // Join a pending change even after other changes: it must not be sent twice.
      if (row.changes) return isLatest ? same.ending : undefined;
      if (same.version !== version || (row.latestOnly && !isLatest)) return undefined;
      return row.isLarge || Date.now() - same.since <= MAX_JOIN_MS ? same.ending : undefined;
    },

    /** Resolves once the data of a member who has left are deleted from the device. */
    settled: () => leaving,

    begin(row: Row, args: unknown): TrackedRequest {
      count += 1;
      running += 1;
      const number = count;
      if (row.leaves) attempt += 1;
      if (row.leaves === 'app') session = attempt;
      let begun = { session, attempt, owner: owner() };
      let isOwn = false;
      const key = keyOf(row, args);
      const seen = version;
      const place = row.weight ? row.type : key;
      latest.set(row.type, number);

      // The member can also change without a log-out.
      const hasLeft = () =>
        begun.session !== session ||
        begun.owner !== owner() ||
        (!isOwn && begun.attempt !== attempt);

      return {
        hasLeft,
        own() {
          isOwn = true;
        },
        isLatest: () => latest.get(row.type) === number,
        arrive(weight = 0) {
          const other = newest.get(place);
          const isOvertaken =
            !row.changes && !!other && other.number > number && other.weight >= weight;
          if (!isOvertaken) newest.set(place, { number, weight });
          return isOvertaken;
        },
        adopt() {
          begun = { session, attempt, owner: owner() };
        },
        settle(work) {
          if (row.leaves === 'app') leaving = work;
        },
        end() {
          // Count a failed change too: the request may have reached the server.
          if (row.changes) version += 1;
        },
        run(ending) {
          underWay.set(key, { ending, hasLeft, version: seen, number, since: Date.now() });
          return ending.finally(() => {
            if (underWay.get(key)?.number === number) underWay.delete(key);
            running -= 1;
            if (running === 0) newest.clear();
          });
        },
      };
    },
  };
}
