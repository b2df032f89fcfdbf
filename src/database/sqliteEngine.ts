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
 * In browsers, each database page read or written costs time, most of all in private windows: with
 * SQLite's default of 4 kB, storing a catalogue took ten times as long there.
 */
const PAGE_BYTES = 32768;

/** Write rows in batches: serialising all at once blocks the UI. */
const PORTIONS: Record<TableName, number> = { product: 250, lesson: 250, categories: 1 };

const LISTED = '(select value from json_each(?))';

/** The SQL that follows the table's name, and its list parameter. */
function selection(filter: Filter): [sql: string, list: readonly unknown[]] {
  if ('words' in filter) {
    const { words, limit } = filter;
    return [`where instr(words, ${LISTED}) order by rowid limit ${limit}`, [words]];
  }
  const { column, member, values } = filter;
  const entries = `json_each("${column}", '$.${member}') as entry`;
  const isListed = member
    ? `exists (select 1 from ${entries} where entry.value in ${LISTED})`
    : `"${column}" in ${LISTED}`;
  return [`where ${isListed} order by rowid`, values];
}

function decode(kind: ColumnKind, value: unknown): unknown {
  if (kind === 'json' && typeof value === 'string') return JSON.parse(value);
  return value;
}

function upsert(table: TableName, columns: readonly string[]): string {
  const kinds = Object.fromEntries(columnsOf(table));
  const values = columns.map((name) => `value${kinds[name] === 'json' ? '->' : '->>'}'${name}'`);
  const names = columns.map((name) => `"${name}"`);
  const fresh = names.map((name) => `excluded.${name}`);
  // Don't write unchanged rows: that would notify watchers and re-render screens needlessly.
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
  const portion = PORTIONS[table];
  for (let start = 0; start < rows.length; start += portion) {
    count += await db.run(sql, rows.slice(start, start + portion));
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

/** Creates the tables, also in place of another version's. Fails if the file can't be used. */
export async function openTables(db: Connection): Promise<Engine> {
  await prepare(db);
  return {
    async read<Table extends TableName>(table: Table, filter?: Filter) {
      const [end, ...lists] = filter ? selection(filter) : ['order by rowid'];
      const sql = `select * from ${table} ${end}`;
      const rows = await db.all<Record<string, unknown>>(sql, ...lists);
      const columns = columnsOf(table);
      for (const row of rows)
        for (const [name, kind] of columns) row[name] = decode(kind, row[name]);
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
