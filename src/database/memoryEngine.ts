import type { Change, Engine, Filter } from './engine';
import { columnsOf, type TableName, type Tables } from './schema';

type Row = { id: string; [column: string]: unknown };
type Rows = ReadonlyMap<string, Row>;

type Field = Record<string, unknown> | null;

function filtered(rows: readonly Row[], filter: Filter): Row[] {
  if ('words' in filter) {
    const { words, limit } = filter;
    return rows.filter((row) => String(row.words).includes(words)).slice(0, limit);
  }
  const { column, member, values } = filter;
  return rows.filter((row) => {
    const field = row[column] as Field;
    const found = member ? field?.[member] : field;
    return [found].flat().some((value) => (values as unknown[]).includes(value));
  });
}

function changed(rows: Rows = new Map(), change: Change): Rows {
  const given = new Set(change.rows.map((row) => row.id));
  const gone = new Set(change.remove === 'others' ? [] : change.remove);
  const kept = [...rows].filter(([id]) =>
    change.remove === 'others' ? given.has(id) : !gone.has(id),
  );
  const result = new Map(kept);
  const all = columnsOf(change.table).map(([name]) => name);
  const empty = Object.fromEntries(all.map((name) => [name, null]));
  for (const row of change.rows as readonly Row[]) {
    const written = (change.columns ?? all).map((name) => [name, row[name] ?? null]);
    const before = result.get(row.id) ?? empty;
    result.set(row.id, { ...before, ...Object.fromEntries(written), id: row.id });
  }
  return result;
}

/** Keeps the tables in memory if the file can't be opened: they are lost when the app closes. */
export function openMemory(): Engine {
  let tables: ReadonlyMap<TableName, Rows> = new Map();
  return {
    async read<Table extends TableName>(table: Table, filter?: Filter) {
      const rows = [...(tables.get(table)?.values() ?? [])];
      return (filter ? filtered(rows, filter) : rows) as Tables[Table][];
    },
    count: async (table) => tables.get(table)?.size ?? 0,
    async write(changes) {
      const next = new Map(tables);
      for (const change of changes) next.set(change.table, changed(next.get(change.table), change));
      tables = next;
      return [...new Set(changes.map((change) => change.table))];
    },
    close: async () => {},
  };
}
