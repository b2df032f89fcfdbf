import { withTimeLimit } from '@/utils/timeLimit';
import type { Change, Engine, Filter } from './engine';
import { openMemory } from './memoryEngine';
import { openFile, openNewFile } from './openFile';
import { type TableName, type Tables, tableNames } from './schema';

const SECONDS_TO_OPEN = 10;

/**
 * The database engines in the order in which they are tried: if one fails, the next replaces it.
 */
const ENGINES: readonly (() => Promise<Engine> | Engine)[] = [openFile, openNewFile, openMemory];

/**
 * The local tables, opened on first use. They only cache server data: if the file fails, the app
 * continues with empty tables and fills them again.
 */
function createDatabase() {
  const watchers = new Map<TableName, Set<() => void>>();
  let choice = 0;
  let engine: Engine | undefined;
  let lastStep: Promise<unknown> = Promise.resolve();

  function notify(tables: readonly TableName[]) {
    for (const table of tables) for (const watcher of watchers.get(table) ?? []) watcher();
  }

  async function open(): Promise<Engine> {
    try {
      return await withTimeLimit(
        SECONDS_TO_OPEN,
        Promise.resolve((ENGINES[choice] ?? openMemory)()),
      );
    } catch {
      choice = ENGINES.length - 1;
      return openMemory();
    }
  }

  async function run<T>(step: (engine: Engine) => Promise<T>): Promise<T> {
    engine ??= await open();
    try {
      return await step(engine);
    } catch (error) {
      if (choice === ENGINES.length - 1) throw error;
      choice += 1;
      await engine.close().catch(() => {});
      engine = undefined;
      notify(tableNames);
      return run(step);
    }
  }

  /** Runs steps one at a time, in order, so that none sees another half done. */
  function inTurn<T>(step: (engine: Engine) => Promise<T>): Promise<T> {
    const result = lastStep.then(() => run(step));
    lastStep = result.catch(() => {});
    return result;
  }

  return {
    /** Resolves once the tables are open, in the file or in memory. Never rejects. */
    ready: () => inTurn(async () => {}),

    read: <Table extends TableName>(table: Table, filter?: Filter): Promise<Tables[Table][]> =>
      inTurn((current) => current.read(table, filter)),

    count: (table: TableName) => inTurn((current) => current.count(table)),

    /** Makes all changes or none, then notifies the watchers of each changed table once. */
    async write(...changes: Change[]): Promise<void> {
      notify(await inTurn((current) => current.write(changes)));
    },

    /** Calls `watcher` after each change of the table. Returns a function that stops this. */
    watch(table: TableName, watcher: () => void): () => void {
      const those = watchers.get(table) ?? new Set();
      watchers.set(table, those.add(watcher));
      return () => those.delete(watcher);
    },

    close: () => inTurn((current) => current.close()),
  };
}

export const database = createDatabase();
