import { type Connection, connection } from './connection';
import type { Engine } from './engine';
import { schema } from './schema';
import { openTables } from './sqliteEngine';

const ATTEMPTS = 4;
const PAUSE_MS = 250;

/**
 * Firefox freezes a page that was left, and its database stays locked for the next one. It closes a page
 * that holds a lock of the browser's own.
 */
function closeWhenLeft() {
  if (!navigator.userAgent?.includes('Firefox')) return;
  void navigator.locks.request('open page', { mode: 'shared' }, () => new Promise(() => {}));
}

async function connect(): Promise<Connection> {
  // Loaded here and not with the app: the first screen can do without it.
  const { openDatabaseAsync } = await import('expo-sqlite');
  closeWhenLeft();
  for (let attempt = 1; ; attempt += 1) {
    try {
      return connection(await openDatabaseAsync(schema.name));
    } catch (error) {
      // In a browser one page at a time has the file. One that is being reloaded or closed lets go
      // of it in a moment, another tab does not.
      if (attempt === ATTEMPTS) throw error;
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    }
  }
}

/** Throws away what the file held. */
export async function openNewFile(): Promise<Engine> {
  const { deleteDatabaseAsync } = await import('expo-sqlite');
  await deleteDatabaseAsync(schema.name);
  return openTables(await connect());
}

/** Fails only if no file is to be had; a broken one is replaced. */
export async function openFile(): Promise<Engine> {
  const db = await connect();
  try {
    return await openTables(db);
  } catch {
    await db.close();
    return openNewFile();
  }
}
