import type { RawRankingItem } from '@/records/ranking';
import type { FIGURES } from '@/services/wire';
import { fakeHttp, fakeStorage } from '@/testing/fakeServer';
import { actions, domains } from './domains';
import type { Request, Trigger } from './framework/createAction';
import { createStore } from './store';

it('gives every operation a type of its own', () => {
  const names = new Map<string, string[]>();
  for (const [domain, { table }] of Object.entries(domains)) {
    for (const [name, { type }] of Object.entries(table)) {
      names.set(type, [...(names.get(type) ?? []), `${domain}.${name}`]);
    }
  }
  expect([...names].filter(([, same]) => same.length > 1)).toEqual([]);
});

/** Finds numeric answer fields that `FIGURES` lacks, as a compile error. */
type Unlisted<T, Name = never> = [T] extends [number | null | undefined]
  ? ` ${typeof FIGURES} ` extends `${string} ${Name & string}${' ' | '\n'}${string}`
    ? never
    : Exclude<Name, `id${string}` | 'length' | 'waitingBattlesCount'>
  : T extends readonly (infer Inner)[] | ((...args: never) => { answers: infer Inner })
    ? Unlisted<Inner>
    : T extends object
      ? { [Key in keyof T]-?: Unlisted<T[Key], Key> }[keyof T]
      : never;
({}) as Unlisted<typeof actions> satisfies never;

type ArgsOf<Asked> = Asked extends Trigger<infer Args, unknown> ? NonNullable<Args> : never;
type PagedIn<Group> = {
  [Name in keyof Group as 'offset' extends keyof ArgsOf<Group[Name]> ? Name : never]: ArgsOf<
    Group[Name]
  >;
};
type Groups = typeof actions;
type Paged = {
  [Name in keyof Groups as keyof PagedIn<Groups[Name]> extends never ? never : Name]: PagedIn<
    Groups[Name]
  >;
};

const offset = 10;

/** All operations that return pages. A missing one is a compile error. */
const paged: Paged = {
  battle: { getBattles: { type: 'won', offset }, getOpponents: { type: 'all', offset } },
  form: { getAll: { offset } },
  members: { getAll: { offset } },
  notifications: { getNotifications: { offset } },
  products: {
    getComments: { idproduct: 1, idcollection: null, offset },
    getProductSearch: { search: 'lamp', offset },
  },
  ranking: {
    getRanking: { type: 'member', offset },
    getRankingDetail: { type: 'member', item: {} as RawRankingItem, offset },
  },
  shares: { searchShare: { type: 'lesson', search_string: '', offset } },
};

const requests = Object.entries(paged).flatMap(([domain, group]) =>
  Object.entries(group).map(([name, args]): [string, Request<unknown>] => {
    const triggers = actions[domain as keyof Groups] as Record<string, Trigger<unknown, unknown>>;
    return [`${domain}.${name}`, triggers[name]?.(args) as Request<unknown>];
  }),
);

it.each(requests)('%s sends the offset of the page', async (_name, request) => {
  const { http, requests: sent } = fakeHttp({});
  const { store } = await createStore(http, fakeStorage({ userToken: 'token-1' }));
  await store.dispatch(request);
  expect(sent).toMatchObject([{ body: { offset } }]);
});
