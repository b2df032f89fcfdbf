import type { TableName, Tables } from './schema';

/**
 * Rows of which a column is one of the values. With `member`, that member of a JSON column is
 * compared instead; where it is a list, one equal entry is enough.
 */
export type Filter =
  | { column: string; member?: string; values: readonly (string | number)[] }
  /** The first rows whose `words` hold these. */
  | { words: string; limit: number };

/** Part of a write: first rows go, then the given ones are updated by their `id` or added. */
export type Change = {
  [Table in TableName]: {
    table: Table;
    rows: readonly ({ id: string } & Partial<Tables[Table]>)[];
    /** The columns to write; the others keep what they hold. Without it, all. */
    columns?: readonly Exclude<keyof Tables[Table], 'id'>[];
    /** Ids of rows to remove, or all that `rows` doesn't name. */
    remove?: readonly string[] | 'others';
  };
}[TableName];

/** Where the tables live: in a file or in memory. Calls come one at a time. */
export type Engine = {
  /** In the order in which the rows were first written. */
  read<Table extends TableName>(table: Table, filter?: Filter): Promise<Tables[Table][]>;
  count(table: TableName): Promise<number>;
  /** Makes all changes or none, and tells which tables are different now. */
  write(changes: readonly Change[]): Promise<TableName[]>;
  close(): Promise<void>;
};
