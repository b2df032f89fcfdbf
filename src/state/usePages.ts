import { useRef, useState } from 'react';
import type { Trigger } from './framework/createAction';
import type { Failed } from './framework/operation';
import { useAppDispatch } from './store';

interface Pages<Answer, Item> {
  items: readonly Item[];
  /** The first page's answer, with totals and other data besides the rows. */
  answer: Answer | null;
  /** "more": the next page is pending. */
  status: 'new' | 'loading' | 'more' | 'done';
  /** Why the last request failed. */
  fault: Failed | null;
  /** The server has no more rows. */
  isWhole: boolean;
}

interface Reading<Answer, Item> {
  /** The unique key of a row; by default its `id`. */
  keyOf?(item: Item): unknown;
  /** Total number of rows, if the server sends it: saves a request after the last page. */
  totalOf?(answer: Answer): number | undefined;
  /** False for a row that belongs to the page and is not shown. */
  isShown?(item: Item): boolean;
}

/** The request behind a list, and the rows that the server has sent for it. */
interface Asked<Args> {
  args: Args;
  text: string;
  rows: number;
  /** Number of rows on the first page. */
  page: number;
  /** Keys of the rows that the server has sent. */
  known: ReadonlySet<unknown>;
}

const textOf = (args: unknown) => JSON.stringify(args ?? null);

const START = { rows: 0, page: 0, known: new Set() };

const nothing = { items: [], answer: null, status: 'new', fault: null, isWhole: false } as const;

/** Adds a page to the list, without rows that it already has: rows may shift between requests. */
function join<Item>(held: readonly Item[], page: readonly Item[], keyOf: (item: Item) => unknown) {
  const known = new Set(held.map(keyOf));
  return [...held, ...page.filter((item) => !known.has(keyOf(item)))];
}

/** Shows the cached rows until the server has answered. */
export const orCached = <Found extends Pick<Pages<unknown, unknown>, 'answer' | 'items'>>(
  pages: Found,
  seen: Found['items'] | null | undefined,
): Found => (pages.answer ? pages : { ...pages, items: seen ?? [] });

/**
 * Loads a list page by page, also for a search. Only the latest request counts, whichever answer
 * comes last.
 *
 *     const found = usePages(actions.shares.searchShare, toItems, { totalOf });
 *     found.load({ search_string });
 *     <AppLayout list={{ data: found.items, … }} paginate={found.more} />
 *
 * The old rows stay until a new search is answered, and if a refresh with the same arguments fails.
 * After a fault, `more` retries the missing page.
 */
export function usePages<Args, Answer, Item extends object>(
  trigger: Trigger<Args, Answer>,
  toItems: (answer: Answer) => readonly Item[],
  reading: Reading<Answer, Item> = {},
) {
  const { keyOf = (item) => ('id' in item ? item.id : item), totalOf, isShown } = reading;
  const dispatch = useAppDispatch();
  const [pages, setPages] = useState<Pages<Answer, Item>>(nothing);
  /** The latest request that has ended: `more` continues from here. */
  const asked = useRef<Asked<Args> | null>(null);
  const latest = useRef<object | null>(null);

  /** Loads the rows after those of `from`: one page, or as many as `many` says. */
  async function ask(args: Args, from: Omit<Asked<Args>, 'args'>, many?: { limit: number }) {
    const { rows, text } = from;
    const mine = {};
    latest.current = mine;
    const isFirst = rows === 0;
    const { current } = asked;
    // Don't call a list empty while it reloads, unless its last row has just been deleted.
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
      // Some servers keep repeating their last page.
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
    const fault = ending.status === 'ignored' ? null : ending;
    const isKept = asked.current?.text === text;
    if (!isKept) asked.current = { ...START, args, text };
    setPages((held) => ({ ...(isKept ? held : nothing), status: 'done', fault }));
  }

  /** Loads the first page, of a new search or of the same one again. */
  function load(...[args]: Parameters<Trigger<Args, Answer>>): Promise<void> {
    return ask(args as Args, { ...START, text: textOf(args) });
  }

  /** Reloads all rows of the list. `also`: arguments to change from now on. */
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
     * Like `load`, but with the same arguments it reloads all rows, which keeps the scroll
     * position. The server must support `limit`.
     */
    refresh(...args: Parameters<Trigger<Args, Answer>>): Promise<void> {
      return asked.current?.text === textOf(args[0]) ? renew() : load(...args);
    },

    /**
     * Loads the next page, unless a request is pending or there is none. `limit`: its size, if the
     * server supports it. Large pages re-render a long list less often.
     */
    more(limit?: number): void {
      const { current } = asked;
      if (latest.current || !current || (pages.isWhole && !pages.fault)) return;
      void ask(current.args, current, limit ? { limit } : undefined);
    },

    /** Changes the loaded rows, for example after one was deleted or read. */
    change(edit: (items: readonly Item[]) => readonly Item[]): void {
      if (asked.current) asked.current.rows += edit(pages.items).length - pages.items.length;
      setPages((held) => ({ ...held, items: edit(held.items) }));
    },

    /** Clears the list, and ignores a pending answer. */
    clear(): void {
      asked.current = null;
      latest.current = null;
      setPages(nothing);
    },
  };
}
