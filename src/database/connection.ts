import type { SQLiteDatabase } from 'expo-sqlite';
import { withTimeLimit } from '@/utils/timeLimit';

const SECONDS = 10;

/** The few calls that the tables need. Each ends, also when the browser has dropped SQLite's worker. */
export function connection(db: SQLiteDatabase) {
  const exec = (sql: string) => withTimeLimit(SECONDS, db.execAsync(sql));
  return {
    exec,

    /** Takes a list as its parameter, as JSON, and tells how many rows changed. */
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
        exec('rollback').catch(() => {}); // not waited for: it may be what doesn't answer
        throw error;
      }
    },

    close: () => withTimeLimit(1, db.closeAsync()),
  };
}

export type Connection = ReturnType<typeof connection>;
