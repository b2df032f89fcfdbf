import { useRef, useState } from 'react';
import type { Trigger } from './framework/createAction';
import type { Failed } from './framework/operation';
import { useAppDispatch } from './store';

interface Pages<Answer, Item> {
  items: readonly Item[];
  /** The answer that brought the first page: totals, and whatever else comes beside the rows. */
  answer: Answer | null;
  /** "more": the next page is on its way. */
  status: 'new' | 'loading' | 'more' | 'done';
  /** Why the last page asked for has not come. */
  fault: Failed | null;
  /** The server has nothing further. */
  isWhole: boolean;
}

interface Reading<Answer, Item> {
  /** What tells its rows apart; their `id` where nothing is said. */
  keyOf?(item: Item): unknown;
  /** How many rows there are in all, where the server tells: the last page is then known as such. */
  totalOf?(answer: Answer): number | undefined;
  /** False for a row that belongs to the page and is not shown. */
  isShown?(item: Item): boolean;
}

/** What a list was asked for, and how many rows the server has given of it. */
interface Asked<Args> {
  args: Args;
  text: string;
  rows: number;
  /** How many of them make a page. */
  page: number;
  /** What tells those rows apart. */
  known: ReadonlySet<unknown>;
}

const textOf = (args: unknown) => JSON.stringify(args ?? null);

const START = { rows: 0, page: 0, known: new Set() };

const nothing = { items: [], answer: null, status: 'new', fault: null, isWhole: false } as const;

/** Rows may move up while pages come in: what stands in the list already is not added again. */
function join<Item>(held: readonly Item[], page: readonly Item[], keyOf: (item: Item) => unknown) {
  const known = new Set(held.map(keyOf));
  return [...held, ...page.filter((item) => !known.has(keyOf(item)))];
}

/** Until the server has told, the rows as the device last saw them. */
export const orCached = <Found extends Pick<Pages<unknown, unknown>, 'answer' | 'items'>>(
  pages: Found,
  seen: Found['items'] | null | undefined,
): Found => (pages.answer ? pages : { ...pages, items: seen ?? [] });

/**
 * A list that the server gives page by page, or finds for a search. What was asked last counts,
 * whichever answer comes last.
 *
 *     const found = usePages(actions.shares.searchShare, toItems, { totalOf });
 *     found.load({ search_string });
 *     <AppLayout list={{ data: found.items, … }} paginate={found.more} />
 *
 * The rows held stay until the answer to a new search is in, and when a refresh with the same
 * arguments fails. After a fault, `more` asks again for what has not come.
 */
export function usePages<Args, Answer, Item extends object>(
  trigger: Trigger<Args, Answer>,
  toItems: (answer: Answer) => readonly Item[],
  reading: Reading<Answer, Item> = {},
) {
  const { keyOf = (item) => ('id' in item ? item.id : item), totalOf, isShown } = reading;
  const dispatch = useAppDispatch();
  const [pages, setPages] = useState<Pages<Answer, Item>>(nothing);
  /** What the list shows or will show. */
  const asked = useRef<Asked<Args> | null>(null);
  const latest = useRef<object | null>(null);

  /** Asks for the rows that come after those of `from`: as many as the server gives, or `many`. */
  async function ask(args: Args, from: Omit<Asked<Args>, 'args'>, many?: { limit: number }) {
    const { rows, text } = from;
    const mine = {};
    latest.current = mine;
    const isFirst = rows === 0;
    const { current } = asked;
    // Where nothing was there may be something by now, unless the last row has just been deleted.
    const isEmptied = current?.text === text && current.rows === 0 && current.page > 0;
    setPages((held) => ({
      ...held,
      fault: null,
      status: isFirst ? 'loading' : 'more',
      isWhole: held.isWhole && isEmptied,
    }));
    const part = isFirst ? many : { offset: rows, ...many };
    const ending = await dispatch(trigger((part ? { ...args, ...part } : args) as never));
    if (latest.current !== mine) return;
    latest.current = null;
    if (ending.status === 'answered') {
      const page = toItems(ending.data);
      const shown = isShown ? page.filter(isShown) : page;
      const given = rows + page.length;
      const total = totalOf?.(ending.data) ?? Number.POSITIVE_INFINITY;
      const keys = page.map(keyOf);
      // Some servers give their last page again and again.
      const isWhole = given >= total || keys.every((key) => from.known.has(key));
      const known = new Set([...from.known, ...keys]);
      asked.current = { args, text, rows: given, page: from.page || page.length, known };
      setPages((held) => ({
        items: join(isFirst ? [] : held.items, shown, keyOf),
        answer: isFirst ? ending.data : held.answer,
        status: 'done',
        fault: null,
        isWhole,
      }));
      // No row of this page is shown, so nobody can scroll on: load the next.
      if (!isWhole && shown.length === 0) void ask(args, asked.current);
      return;
    }
    const fault = ending.status === 'left' ? null : ending;
    const isKept = asked.current?.text === text;
    if (!isKept) asked.current = { ...START, args, text };
    setPages((held) => ({ ...(isKept ? held : nothing), status: 'done', fault }));
  }

  /** Asks for the first page: of a new search, or of the same one anew. */
  function load(...[args]: Parameters<Trigger<Args, Answer>>): Promise<void> {
    return ask(args as Args, { ...START, text: textOf(args) });
  }

  /** Asks anew for all the rows held. `also`: what the server is told from now on. */
  async function renew(also?: Partial<Args>): Promise<void> {
    const { current } = asked;
    if (!current) return;
    const { args, text, rows, page } = current;
    const isLong = rows > page;
    const from = { ...START, page: isLong ? page : 0, text };
    await ask({ ...args, ...also }, from, isLong ? { limit: rows } : undefined);
  }

  return {
    ...pages,
    load,
    renew,

    /**
     * Like `load`, but of the same search it brings all the rows held, so that whoever has scrolled
     * down keeps their place: for a server that takes a `limit`.
     */
    refresh(...args: Parameters<Trigger<Args, Answer>>): Promise<void> {
      return asked.current?.text === textOf(args[0]) ? renew() : load(...args);
    },

    /**
     * Asks for the next page, unless one is on its way or there is none. `limit`: its rows, where the
     * server takes one; a long list is drawn anew with each page.
     */
    more(limit?: number): void {
      const { current } = asked;
      if (latest.current || !current || (pages.isWhole && !pages.fault)) return;
      void ask(current.args, current, limit ? { limit } : undefined);
    },

    /** Changes the rows held: one was deleted, or has just been read. */
    change(edit: (items: readonly Item[]) => readonly Item[]): void {
      if (asked.current) asked.current.rows += edit(pages.items).length - pages.items.length;
      setPages((held) => ({ ...held, items: edit(held.items) }));
    },

    /** Forgets the search, and an answer to it that is still to come. */
    clear(): void {
      asked.current = null;
      latest.current = null;
      setPages(nothing);
    },
  };
}
