import type { TableName, Tables } from './schema';

/**
 * Rows whose column has one of the values. `member`: compares this field of a JSON column instead;
 * if it is a list, one equal entry is enough.
 */
export type Filter =
  | { column: string; member?: string; values: readonly (string | number)[] }
  /** The first rows whose `words` contain this text. */
  | { words: string; limit: number };

/** Part of a write: removes rows, then updates the given ones by `id` or adds them. */
export type Change = {
  [Table in TableName]: {
    table: Table;
    rows: readonly ({ id: string } & Partial<Tables[Table]>)[];
    /** The columns to write; the others stay as they are. Undefined: all columns. */
    columns?: readonly Exclude<keyof Tables[Table], 'id'>[];
    /** Ids of rows to remove. "others": all rows that aren't in `rows`. */
    remove?: readonly string[] | 'others';
  };
}[TableName];

/** Where the tables live: in a file or in memory. Calls come one at a time. */
export type Engine = {
  /** Returns rows in the order in which they were first written. */
  read<Table extends TableName>(table: Table, filter?: Filter): Promise<Tables[Table][]>;
  count(table: TableName): Promise<number>;
  /** Makes all changes or none. Returns the tables that have changed. */
  write(changes: readonly Change[]): Promise<TableName[]>;
  close(): Promise<void>;
};
