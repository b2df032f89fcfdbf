import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { DatabaseSync, type SQLInputValue } from 'node:sqlite';

/** In Jest, expo-sqlite is Node's own SQLite behind the same asynchronous calls. */

type Params = [] | [Record<string, SQLInputValue> | SQLInputValue[]] | SQLInputValue[];

/** Expo takes parameters as a list, as an object or one by one; Node one by one or as an object. */
function spread(params: Params): SQLInputValue[] {
  const [first] = params;
  return (Array.isArray(first) ? first : params) as SQLInputValue[];
}

const databases = new Map<string, DatabaseSync>();

/** Databases live in memory, unless a test names a folder for their files. */
export const disk = { folder: '' };

const pathOf = (name: string) => (disk.folder ? join(disk.folder, name) : ':memory:');

function wrap(name: string, database: DatabaseSync) {
  const prepared = (sql: string) => database.prepare(sql);
  const transaction = async (work: () => Promise<void>) => {
    database.exec('begin');
    try {
      await work();
      database.exec('commit');
    } catch (error) {
      database.exec('rollback');
      throw error;
    }
  };
  const self = {
    databasePath: name,
    execAsync: async (sql: string) => database.exec(sql),
    runAsync: async (sql: string, ...params: Params) => {
      const { changes, lastInsertRowid } = prepared(sql).run(...spread(params));
      return { changes: Number(changes), lastInsertRowId: Number(lastInsertRowid) };
    },
    getAllAsync: async (sql: string, ...params: Params) =>
      prepared(sql)
        .all(...spread(params))
        .map((row) => ({ ...row })),
    getFirstAsync: async (sql: string, ...params: Params) => {
      const row = prepared(sql).get(...spread(params));
      return row ? { ...row } : null;
    },
    withTransactionAsync: transaction,
    withExclusiveTransactionAsync: (work: (db: unknown) => Promise<void>) =>
      transaction(() => work(self)),
    closeAsync: async () => {
      databases.delete(name);
      database.close();
    },
  };
  return self;
}

/** Opening a name twice returns the same database, as on a phone. */
export async function openDatabaseAsync(name: string) {
  const database = databases.get(name) ?? new DatabaseSync(pathOf(name));
  databases.set(name, database);
  return wrap(name, database);
}

export async function deleteDatabaseAsync(name: string) {
  if (databases.has(name)) throw new Error(`Database '${name}' is open: close it first`);
  if (disk.folder) rmSync(pathOf(name));
}
