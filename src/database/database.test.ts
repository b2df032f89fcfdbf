import { cpSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import type { RawCatalogue } from '@/records/catalogue';
import type { RawComment } from '@/records/comment';
import type { RawLaunchProduct } from '@/records/product';
import type { RawProductPage } from '@/records/productPage';
import { catalogueLists, productsById, productsByLesson, productsNamed } from './filters';

type Sqlite = typeof import('../../test/sqlite');

const folders: string[] = [];
function newFolder() {
  const folder = mkdtempSync(join(tmpdir(), 'database-'));
  folders.push(folder);
  return folder;
}
afterAll(() => {
  for (const folder of folders) rmSync(folder, { recursive: true });
});

/** Loads the database modules again, as a restart of the app does. */
async function start(folder: string, prepare?: (sqlite: Sqlite) => void) {
  jest.resetModules();
  const sqlite = await import('../../test/sqlite');
  sqlite.disk.folder = folder;
  prepare?.(sqlite);
  const { database } = await import('./database');
  return { database, ...(await import('./dbOperation')), ...(await import('./lookups')) };
}

const secondTab = (sqlite: Sqlite) => {
  jest.spyOn(sqlite, 'openDatabaseAsync').mockRejectedValue(new Error('The file is taken'));
};

const product = (idproduct: number, more: Partial<RawLaunchProduct> = {}) =>
  ({ idproduct, brand: 'Ora', description: `No. ${idproduct}`, ...more }) as RawLaunchProduct;
const page = (idproduct: number) =>
  ({ idproduct, score: { count_total: 3 }, lessons: [{ lesson: {} }] }) as RawProductPage;
const catalogue = (name: string) => ({ brands: [{ name }] }) as RawCatalogue;
const ids = (rows: readonly { idproduct: number }[]) => rows.map((row) => row.idproduct);

describe.each([
  ['a file', undefined],
  ['memory, in a second tab', secondTab],
])('in %s', (_, prepare) => {
  let app: Awaited<ReturnType<typeof start>>;
  beforeEach(async () => {
    jest.useFakeTimers();
    app = await start(newFolder(), prepare);
    const ready = app.database.ready();
    await jest.advanceTimersByTimeAsync(1000); // time for the attempts to open a taken file
    jest.useRealTimers();
    await ready;
  });

  it('merges a launch with stored product pages, without the member’s own review', async () => {
    await app.createProducts([{ ...page(1), comment: { idcomment: 5 } as RawComment }]);
    await app.createProduct3([product(1, { idlesson: [7] }), product(2, { idlesson: [8, 7] })]);
    await app.createProduct3([product(2, { status: 'off' }), product(3), product(3)]);
    const [first] = await app.database.read('product');
    expect(first).toMatchObject({
      idproduct: 1,
      brand: 'Ora',
      product: { idlesson: [7] },
      score: { count_total: 3 },
      comment: null,
      promos: null,
    });
    expect(ids(await app.database.read('product'))).toEqual([1, 3]);
    await app.createProduct3([product(3)], { isWholeList: true });
    expect(ids(await app.database.read('product'))).toEqual([3]);
    await app.createProduct3(null, { isWholeList: true });
    expect(await app.hasProducts()).toBe(true);
  });

  it('finds products by id and by lesson', async () => {
    expect(await app.hasProducts()).toBe(false);
    await app.createProduct3([
      product(12, { idlesson: [1, 2] }),
      product(1234, { idlesson: [2] }),
      product(5),
    ]);
    expect((await app.getProduct(12))?.idproduct).toBe(12);
    expect(await app.getProduct('12' as unknown as number)).toBeNull();
    expect(await app.getProduct(null)).toBeNull();
    expect(ids(await app.database.read('product', productsById([5, 12, 99])))).toEqual([12, 5]);
    expect((await app.getProductWithIDLesson(2))?.idproduct).toBe(12);
    expect(ids(await app.database.read('product', productsByLesson([2])))).toEqual([12, 1234]);
    expect(await app.getProductWithIDLesson(9)).toBeNull();
  });

  it.each([
    ['cafe', [1, 2]],
    [' Café ', [1, 2]],
    ['ora c', [1, 2]],
    ['καφες', [3]],
    ['100 % [pro]*', [4]],
    ['?', []],
  ])('finds products by a part of their name: %s', async (text, found) => {
    const names = ['Café Noir', 'CAFÉ', 'Ελληνικός Καφές', '100 % [Pro]*'];
    await app.createProduct3(names.map((name, index) => product(index + 1, { name })));
    const opened = { product: { name: 'Café Noir' }, brand: { brand: 'Ora' } } as RawProductPage;
    await app.createProducts([{ ...page(1), ...opened }]);
    expect(ids(await app.database.read('product', productsNamed(text)))).toEqual(found);
  });

  it('replaces the catalogue in one step, and deletes it when the member leaves', async () => {
    await app.createCategories(catalogue('Ora'));
    const seen: unknown[] = [];
    app.database.watch('categories', async () => {
      const rows = await app.database.read('categories', catalogueLists(['brands']));
      seen.push(rows.map(({ entries }) => entries[0]));
    });
    await app.createProduct3([product(1)]);
    await Promise.all([app.createCategories(catalogue('Bel')), app.createCategories(undefined)]);
    const [skills] = await app.database.read('categories', catalogueLists(['skills']));
    expect(skills?.entries).toEqual([]);
    await app.cleanDatabase();
    await app.database.ready();
    expect(seen).toMatchObject([[{ name: 'Bel' }], []]);
    expect(await app.hasProducts()).toBe(true);
  });
});

it('keeps the old rows if the app is killed during a write', async () => {
  const [folder, afterwards] = [newFolder(), newFolder()];
  let runs = 0;
  const app = await start(folder, (sqlite) => {
    const open = sqlite.openDatabaseAsync;
    jest.spyOn(sqlite, 'openDatabaseAsync').mockImplementation(async (name) => {
      const db = await open(name);
      // With such a small cache, SQLite writes to the file before the commit.
      await db.execAsync('pragma cache_size = 5');
      const runAsync: typeof db.runAsync = (sql, ...params) => {
        runs += 1;
        if (runs === 20) cpSync(folder, afterwards, { recursive: true });
        return db.runAsync(sql, ...params);
      };
      return { ...db, runAsync };
    });
  });
  const many = Array.from({ length: 5000 }, (_, index) => product(index + 1));
  await app.createProduct3(many.slice(0, 1000));
  await app.createProduct3(many.map((one) => ({ ...one, description: 'new' })));
  expect(runs).toBeGreaterThan(20);
  await app.database.close();

  const restarted = await start(afterwards);
  const rows = await restarted.database.read('product');
  expect(rows).toHaveLength(1000);
  expect(rows.every((row) => row.description !== 'new')).toBe(true);
});

it('stores ten times as many products in about ten times the time', async () => {
  const app = await start(newFolder());
  await app.database.ready();
  async function timeFor(count: number) {
    const products = Array.from({ length: count }, (_, id) => product(id));
    // CPU time, as other processes may keep the machine busy. Add user and system time: the system
    // only estimates each.
    const begin = process.cpuUsage();
    await app.createProduct3(products);
    await app.createProduct3(products, { isWholeList: true });
    const { user, system } = process.cpuUsage(begin);
    return user + system;
  }
  await timeFor(500);
  // Ten times the rows would take a hundred times as long if the time were quadratic.
  expect((await timeFor(5000)) / (await timeFor(500))).toBeLessThan(40);
});

it('retries while a closing page still locks the file', async () => {
  const folder = newFolder();
  const app = await start(folder, (sqlite) => {
    jest.spyOn(sqlite, 'openDatabaseAsync').mockRejectedValueOnce(new Error('The file is taken'));
  });
  await app.createProduct3([product(1)]);
  await app.database.close();
  expect(await (await start(folder)).database.count('product')).toBe(1);
});

describe('a file that can’t be used', () => {
  it.each([
    ['isn’t a database', (file: string) => writeFileSync(file, 'not a database'.repeat(1000))],
    [
      'has other tables',
      (file: string) => {
        const db = new DatabaseSync(file);
        db.exec('create table product (other); pragma user_version = 3');
        db.close();
      },
    ],
  ])('is replaced if it %s', async (_, spoil) => {
    const folder = newFolder();
    spoil(join(folder, 'QuorvelDB'));
    const app = await start(folder);
    await app.createProduct3([product(1)]);
    await app.database.close();
    const restarted = await start(folder);
    expect(await restarted.database.count('product')).toBe(1);
  });

  it('is replaced if it breaks while the app runs, and watchers are notified', async () => {
    const app = await start(newFolder());
    await app.createCategories(catalogue('Ora'));
    const watcher = jest.fn();
    app.database.watch('categories', watcher);
    await app.database.close(); // from now on every call fails
    await app.createProduct3([product(1)]);
    expect(ids(await app.database.read('product'))).toEqual([1]);
    expect(await app.database.count('categories')).toBe(0);
    expect(watcher).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['when opened', 'openDatabaseAsync'],
    ['when written to', 'runAsync'],
  ])('is given up if it doesn’t answer %s', async (_, silent) => {
    jest.useFakeTimers();
    const forever = () => new Promise<never>(() => {});
    const app = await start(newFolder(), (sqlite) => {
      const open = sqlite.openDatabaseAsync;
      jest
        .spyOn(sqlite, 'openDatabaseAsync')
        .mockImplementation(async (name) =>
          silent === 'runAsync' ? { ...(await open(name)), runAsync: forever } : forever(),
        );
    });
    const written = app.createProduct3([product(1)]);
    await jest.advanceTimersByTimeAsync(30_000);
    jest.useRealTimers();
    await written;
    expect(await app.database.count('product')).toBe(1);
  });
});
