import { type Connection, connection } from './connection';
import type { Engine } from './engine';
import { schema } from './schema';
import { openTables } from './sqliteEngine';

const ATTEMPTS = 4;
const PAUSE_MS = 250;

/**
 * Firefox freezes a page that was left, with the database still locked. Holding a Web Lock makes it
 * close the page instead.
 */
function closeWhenLeft() {
  if (!navigator.userAgent?.includes('Firefox')) return;
  void navigator.locks.request('open page', { mode: 'shared' }, () => new Promise(() => {}));
}

async function connect(): Promise<Connection> {
  // Load SQLite only now: the first screen doesn't need it.
  const { openDatabaseAsync } = await import('expo-sqlite');
  closeWhenLeft();
  for (let attempt = 1; ; attempt += 1) {
    try {
      return connection(await openDatabaseAsync(schema.name));
    } catch (error) {
      // In browsers, only one page can open the file. A closing or reloading page soon releases it;
      // another tab doesn't.
      if (attempt === ATTEMPTS) throw error;
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    }
  }
}

/** Deletes the file and creates an empty one. */
export async function openNewFile(): Promise<Engine> {
  const { deleteDatabaseAsync } = await import('expo-sqlite');
  await deleteDatabaseAsync(schema.name);
  return openTables(await connect());
}

/** Replaces a broken file. Fails only if no file can be opened. */
export async function openFile(): Promise<Engine> {
  const db = await connect();
  try {
    return await openTables(db);
  } catch {
    await db.close();
    return openNewFile();
  }
}
