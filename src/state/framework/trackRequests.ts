import type { Ending, Row } from './operation';

type Promised = Promise<Ending<unknown>>;

/** A reading that takes longer has perhaps got lost: who asks again is not made to wait for it. */
const MAX_JOIN_MS = 5000;

/** One request's place among the others. */
export interface TrackedRequest {
  /** Whether the member has left the signed-in app since, or another one has entered. */
  hasLeft(): boolean;
  /** Whether the same operation has not been asked for again since. */
  isLatest(): boolean;
  /** The answer is in. Tells whether a later request has brought a newer one already. */
  arrive(weight?: number): boolean;
  /** From now on the request belongs to the member signed in, perhaps by this very answer. */
  adopt(): void;
  /** What the answer still does outside the store. */
  settle(work: Promise<unknown>): void;
  end(): void;
  run(ending: Promised): Promised;
}

interface Joinable {
  ending: Promised;
  version: number;
  number: number;
  since: number;
}

/** Tracks the order of requests, to decide what a late answer may change. */
export function trackRequests(owner: () => unknown) {
  let count = 0;
  let running = 0;
  /** Raised whenever a member leaves: older answers then concern nobody. */
  let session = 0;
  /** Raised when a change on the server has ended: readings that left before don't know of it. */
  let version = 0;
  /** What the member who left last still has on the device. */
  let leaving: Promise<unknown> = Promise.resolve();
  const underWay = new Map<string, Joinable>();
  const latest = new Map<string, number>();
  /** The newest answer, while older requests may still be under way. */
  const newest = new Map<string, { number: number; weight: number }>();

  const keyOf = ({ type }: Row, args: unknown) =>
    `${session} ${owner()} ${type} ${JSON.stringify(args)}`;

  return {
    /** The ending of the same request, when one is under way that will know all that this would. */
    join(row: Row, args: unknown): Promised | undefined {
      const same = underWay.get(keyOf(row, args));
      if (!same || row.repeats || row.leaves) return undefined;
      const isLatest = latest.get(row.type) === same.number;
      // What else has changed since concerns readings alone: nothing is sent twice for it.
      if (row.changes) return isLatest ? same.ending : undefined;
      if (same.version !== version || (row.latestOnly && !isLatest)) return undefined;
      return row.isLarge || Date.now() - same.since <= MAX_JOIN_MS ? same.ending : undefined;
    },

    /** Resolves once nothing is left on the device of a member who has gone. */
    settled: () => leaving,

    begin(row: Row, args: unknown): TrackedRequest {
      count += 1;
      running += 1;
      const number = count;
      if (row.leaves) session += 1;
      let begun = { session, owner: owner() };
      const key = keyOf(row, args);
      const seen = version;
      const place = row.weight ? row.type : key;
      latest.set(row.type, number);

      return {
        // Another member may also have come in without anybody leaving first.
        hasLeft: () => begun.session !== session || begun.owner !== owner(),
        isLatest: () => latest.get(row.type) === number,
        arrive(weight = 0) {
          const other = newest.get(place);
          const isOvertaken =
            !row.changes && !!other && other.number > number && other.weight >= weight;
          if (!isOvertaken) newest.set(place, { number, weight });
          return isOvertaken;
        },
        adopt() {
          begun = { session, owner: owner() };
        },
        settle(work) {
          if (row.leaves) leaving = work;
        },
        end() {
          // Also after a failure: the request may have reached the server all the same.
          if (row.changes) version += 1;
        },
        run(ending) {
          underWay.set(key, { ending, version: seen, number, since: Date.now() });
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
