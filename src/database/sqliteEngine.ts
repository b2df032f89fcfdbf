import type { Connection } from './connection';
import type { Change, Engine, Filter } from './engine';
import {
  type ColumnKind,
  columnsOf,
  schema,
  type TableName,
  type Tables,
  tableNames,
} from './schema';

/**
 * Browsers pay for each page that is read or written, private windows dearly: with SQLite's usual
 * 4 kB, storing a catalogue took them ten times as long.
 */
const PAGE_BYTES = 32768;

/** Rows go over in portions, so that turning them into text never holds up a finger. */
const PORTION = 250;

const LISTED = '(select value from json_each(?))';

function condition({ column, member }: Filter): string {
  if (!member) return `"${column}" in ${LISTED}`;
  const entries = `json_each("${column}", '$.${member}') as entry`;
  return `exists (select 1 from ${entries} where entry.value in ${LISTED})`;
}

/** A text of this length takes a moment to read, and not every reader needs it. */
const LONG = 10_000;

function decode(row: Record<string, unknown>, name: string, kind: ColumnKind): void {
  const text = row[name];
  if (kind !== 'json' || typeof text !== 'string') return;
  if (text.length < LONG) {
    row[name] = JSON.parse(text);
    return;
  }
  const column = { configurable: true, enumerable: true };
  Object.defineProperty(row, name, {
    ...column,
    get() {
      const value = JSON.parse(text);
      Object.defineProperty(row, name, { ...column, value });
      return value;
    },
  });
}

function upsert(table: TableName, columns: readonly string[]): string {
  const kinds = Object.fromEntries(columnsOf(table));
  const values = columns.map((name) => `value${kinds[name] === 'json' ? '->' : '->>'}'${name}'`);
  const names = columns.map((name) => `"${name}"`);
  const fresh = names.map((name) => `excluded.${name}`);
  // A row that stays the same isn't written: nobody is told, and nothing is drawn again.
  return `insert into ${table} (id, ${names}) select value->>'id', ${values} from json_each(?)
    where true on conflict (id) do update set (${names}) = (${fresh})
    where (${names}) is not (${fresh})`;
}

async function apply(db: Connection, change: Change): Promise<number> {
  const { table, rows, remove = [] } = change;
  let count = 0;
  if (remove === 'others') {
    const ids = rows.map((row) => row.id);
    count += await db.run(`delete from ${table} where id not in ${LISTED}`, ids);
  } else if (remove.length) {
    count += await db.run(`delete from ${table} where id in ${LISTED}`, remove);
  }
  const sql = upsert(table, change.columns ?? columnsOf(table).map(([name]) => name));
  for (let start = 0; start < rows.length; start += PORTION) {
    count += await db.run(sql, rows.slice(start, start + PORTION));
  }
  return count;
}

async function prepare(db: Connection): Promise<void> {
  const [found] = await db.all<{ user_version: number }>('pragma user_version');
  if (found?.user_version === schema.version) return;
  await db.exec(`pragma page_size = ${PAGE_BYTES}`);
  const old = await db.all<{ name: string }>("select name from sqlite_master where type = 'table'");
  await db.transaction(async () => {
    for (const { name } of old) await db.exec(`drop table "${name}"`);
    for (const table of tableNames) {
      const columns = columnsOf(table).map(([name, kind]) =>
        kind === 'number' ? `"${name}" numeric` : `"${name}" text`,
      );
      await db.exec(`create table ${table} (id text primary key not null, ${columns})`);
    }
    await db.exec(`pragma user_version = ${schema.version}`);
  });
}

/** Takes an open database; fails if its file can't be used. */
export async function openTables(db: Connection): Promise<Engine> {
  await prepare(db);
  return {
    async read<Table extends TableName>(table: Table, filter?: Filter) {
      const sql = `select * from ${table} ${filter ? `where ${condition(filter)}` : ''} order by rowid`;
      const rows = await db.all<Record<string, unknown>>(sql, ...(filter ? [filter.values] : []));
      const columns = columnsOf(table);
      for (const row of rows) for (const [name, kind] of columns) decode(row, name, kind);
      return rows as Tables[Table][];
    },
    async count(table) {
      const [found] = await db.all<{ count: number }>(`select count(*) as count from ${table}`);
      return found?.count ?? 0;
    },
    async write(changes) {
      const touched = new Set<TableName>();
      await db.transaction(async () => {
        for (const change of changes) if (await apply(db, change)) touched.add(change.table);
      });
      return [...touched];
    },
    close: db.close,
  };
}
