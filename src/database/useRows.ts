import { useSyncExternalStore } from 'react';
import type { RawCollection } from '@/records/catalogue';
import { list } from '@/records/values';
import { type CatalogueLists, catalogueOf } from './catalogueLookups';
import { database } from './database';
import type { Filter } from './engine';
import { catalogueLists } from './filters';
import type { StoredList, TableName, Tables } from './schema';

type Rows<Table extends TableName> = { rows: readonly Tables[Table][]; isLoading: boolean };

type LiveRows<Table extends TableName> = {
  subscribe: (listener: () => void) => () => void;
  current: () => Rows<Table>;
};

/** Rows on screen now. Components that show the same rows share one query. */
const shown = new Map<string, LiveRows<TableName>>();

function createLiveRows<Table extends TableName>(key: string, table: Table, filter?: Filter) {
  let result: Rows<Table> = { rows: [], isLoading: true };
  const listeners = new Set<() => void>();
  let stop = () => {};

  async function load() {
    const rows = await database.read(table, filter).catch(() => []);
    result = { rows, isLoading: false };
    for (const listener of listeners) listener();
  }

  const live: LiveRows<Table> = {
    current: () => result,
    subscribe(listener) {
      if (!listeners.size) {
        shown.set(key, live);
        stop = database.watch(table, load);
        load();
      }
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
        if (listeners.size) return;
        stop();
        // Don't keep rows for the next screen: another member may have signed in by then.
        if (shown.get(key) === live) shown.delete(key);
      };
    },
  };
  return live;
}

function liveRows<Table extends TableName>(table: Table, filter?: Filter): LiveRows<Table> {
  const key = JSON.stringify([table, filter]);
  const live = shown.get(key) ?? createLiveRows(key, table, filter);
  shown.set(key, live);
  return live as LiveRows<Table>;
}

/**
 * The table's rows, updated after each change. With a filter, only those that match:
 * `useRows('product', productsById([12]))`.
 */
export function useRows<Table extends TableName>(table: Table, filter?: Filter): Rows<Table> {
  const { subscribe, current } = liveRows(table, filter);
  return useSyncExternalStore(subscribe, current, current);
}

/** Lists of the catalogue; null until they are read, or while there are none. */
export function useCatalogue<Name extends StoredList>(
  ...names: [Name, ...Name[]]
): { catalogue: CatalogueLists<Name>; isLoading: boolean } {
  const { rows, isLoading } = useRows('categories', catalogueLists(names));
  return { catalogue: catalogueOf(rows), isLoading };
}

/**
 * A collection of the stored catalogue, updated after the member's own like, pin or review. Null if
 * there is none with this id, undefined while loading.
 */
export function useCollection(id: number | undefined): RawCollection | null | undefined {
  const { catalogue, isLoading } = useCatalogue('collections');
  if (isLoading) return undefined;
  return list(catalogue?.collections).find(({ idcollection }) => idcollection === id) ?? null;
}
