/*
 * Runs the app's SQL through the page's `disk` service. A database gets its id from `initAsync`,
 * which must come before other calls; a statement keeps its SQL and the rows of its last run.
 */
import { ask } from './page.ts';
import { SharedObject } from './shared.ts';

type Result = { columns: string[]; rows: unknown[][]; changes: number; lastInsertRowId: number };

class NativeDatabase extends SharedObject {
  id = 0;
  private readonly path: string;
  private readonly isOwn: boolean;

  constructor(path: string, { useNewConnection = false } = {}) {
    super();
    this.path = path;
    this.isOwn = useNewConnection;
  }
  async initAsync() {
    this.id = await ask('disk', 'open', this.path, this.isOwn);
  }
  async prepareAsync(statement: NativeStatement, sql: string) {
    // Nothing is compiled here, so faulty SQL fails only when it runs.
    statement.sql = sql;
  }
  execAsync = (sql: string) => ask('disk', 'exec', this.id, sql);
  closeAsync = () => ask('disk', 'close', this.id);
}

class NativeStatement extends SharedObject {
  sql = '';
  private columns: string[] = [];
  private rows: unknown[][] = [];

  /** The app only uses positional parameters, so their names don't matter. */
  async runAsync({ id }: NativeDatabase, params: Record<string, unknown>) {
    // Integer-like keys come in ascending order: { 0: 'a', 1: 'b' } gives ['a', 'b'].
    const values = Object.values(params);
    const { columns, rows, ...result } = await ask<Result>('disk', 'run', id, this.sql, values);
    // The first row goes back with the result, the rest wait: of [[1], [2], [3]], [[2], [3]]
    // remain. Without rows, the first is [].
    const [firstRowValues = [], ...others] = rows;
    this.columns = columns;
    this.rows = others;
    return { ...result, firstRowValues };
  }
  async getAllAsync() {
    return this.rows;
  }
  /** Expo calls this even if there are no rows. */
  async stepAsync() {
    // Takes the row away, so `getAllAsync` then returns only those left.
    return this.rows.shift();
  }
  async getColumnNamesAsync() {
    return this.columns;
  }
  async resetAsync() {}
  async finalizeAsync() {}
}

export const sqliteModule = {
  defaultDatabaseDirectory: '',
  ensureDatabasePathExistsAsync: async () => {},
  deleteDatabaseAsync: (path: string) => ask('disk', 'remove', path),
  NativeDatabase,
  NativeStatement,
};
