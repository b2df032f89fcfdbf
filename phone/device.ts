import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { DatabaseSync, type SQLInputValue } from 'node:sqlite';

type Values = SQLInputValue[];

/** A phone's databases, in a folder, so that they survive when the app restarts. */
export function openDisk(folder: string) {
  const connections: DatabaseSync[] = [];
  const shared = new Map<string, number>();
  const connection = (id: number) => connections[id] as DatabaseSync;
  const orders = {
    /** Closes what the previous run of the app left open. */
    start() {
      for (const open of connections.splice(0)) if (open.isOpen) open.close();
      shared.clear();
    },
    open(name: string, isOwn: boolean) {
      const known = isOwn ? undefined : shared.get(name);
      if (known !== undefined) return known;
      const id = connections.push(new DatabaseSync(join(folder, name))) - 1;
      if (!isOwn) shared.set(name, id);
      return id;
    },
    exec: (id: number, sql: string) => connection(id).exec(sql),
    run(id: number, sql: string, values: Values) {
      const statement = connection(id).prepare(sql);
      const columns = statement.columns().map(({ name }) => name);
      statement.setReturnArrays(true);
      const rows = statement.all(...values);
      const last = 'select changes() as changes, last_insert_rowid() as lastInsertRowId';
      return { columns, rows, ...connection(id).prepare(last).get() };
    },
    close: (id: number) => connection(id).close(),
    remove(name: string) {
      shared.delete(name);
      rmSync(join(folder, name));
    },
  };
  type Order = keyof typeof orders;
  return (order: Order, ...args: never[]) =>
    (orders[order] as (...args: never[]) => unknown)(...args);
}
