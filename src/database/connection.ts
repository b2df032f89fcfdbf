import type { SQLiteDatabase } from 'expo-sqlite';
import { withTimeLimit } from '@/utils/timeLimit';

const SECONDS = 10;

/** The SQLite calls that the tables need. All have a timeout: browsers may stop SQLite's worker. */
export function connection(db: SQLiteDatabase) {
  const exec = (sql: string) => withTimeLimit(SECONDS, db.execAsync(sql));
  return {
    exec,

    /** Passes the list as one JSON parameter. Returns the number of changed rows. */
    run: async (sql: string, list: readonly unknown[]): Promise<number> =>
      (await withTimeLimit(SECONDS, db.runAsync(sql, JSON.stringify(list)))).changes,

    all: <Row>(sql: string, ...lists: (readonly unknown[])[]): Promise<Row[]> =>
      withTimeLimit(
        SECONDS,
        db.getAllAsync<Row>(
          sql,
          lists.map((list) => JSON.stringify(list)),
        ),
      ),

    async transaction(work: () => Promise<void>): Promise<void> {
      await exec('begin');
      try {
        await work();
        await exec('commit');
      } catch (error) {
        exec('rollback').catch(() => {}); // not awaited: SQLite may no longer answer
        throw error;
      }
    },

    close: () => withTimeLimit(1, db.closeAsync()),
  };
}

export type Connection = ReturnType<typeof connection>;
