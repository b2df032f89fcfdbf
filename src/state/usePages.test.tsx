import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { RawNotification } from '@/records/notification';
import type { Body } from '@/services/wire';
import { actions } from '@/state/domains';
import { createStore } from '@/state/store';
import { fakeHttp, fakeStorage } from '@/testing/fakeServer';
import { usePages } from './usePages';

const row = (idnotification: number) => ({ idnotification }) as RawNotification;
const page = (...ids: number[]) => ({ response: { notifications: ids.map(row) } });

/** Answers wait in `asked` until the test lets them arrive. Row 0 is hidden. */
async function setUp() {
  const asked: { body: Body; arrive(answer: unknown): Promise<void>; fail(): Promise<void> }[] = [];
  const { http } = fakeHttp({
    '/Notifications/getList': (body: Body) => {
      const { promise, resolve, reject } = Promise.withResolvers<unknown>();
      asked.push({
        body,
        arrive: (answer) => act(async () => resolve(answer)),
        fail: () => act(async () => reject(new Error('No answer'))),
      });
      return promise;
    },
  });
  const { store } = await createStore(http, fakeStorage({ userToken: 'token-1' }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(
    () =>
      usePages(actions.notifications.getNotifications, ({ response }) => response.notifications, {
        keyOf: ({ idnotification }) => idnotification,
        totalOf: ({ response }) => response.total,
        isShown: ({ idnotification }) => idnotification !== 0,
      }),
    { wrapper },
  );
  return {
    asked,
    list: () => result.current,
    ids: () => result.current.items.map(({ idnotification }) => idnotification),
    load: (search: string) => act(async () => void result.current.load({ search })),
    more: () => act(async () => result.current.more()),
  };
}

it('adds each page once, retries one that failed, and ends at an empty one', async () => {
  const { asked, list, ids, load, more } = await setUp();
  await load('');
  await more();
  await asked[0]?.arrive(page(5, 4));
  await more();
  await more();
  expect(asked).toHaveLength(2);
  await asked[1]?.fail();
  expect([ids(), list().fault?.status]).toEqual([[5, 4], 'failed']);
  await more();
  // A new row has arrived meanwhile and moved the others down.
  await asked[2]?.arrive(page(4, 3));
  expect(ids()).toEqual([5, 4, 3]);
  await more();
  await asked[3]?.arrive(page());
  await more();
  expect(asked.map(({ body }) => body.offset)).toEqual([undefined, 2, 2, 4]);
  expect(list().isWhole).toBe(true);
});

it('stops once it has all rows of the server’s total', async () => {
  const { asked, list, load, more } = await setUp();
  await load('');
  await asked[0]?.arrive({ response: { notifications: [row(5), row(4)], total: 3 } });
  await more();
  await asked[1]?.arrive({ response: { notifications: [row(3)], total: 3 } });
  await more();
  expect([asked.length, list().isWhole]).toEqual([2, true]);
});

it('stops if the server repeats its last page, even if its rows are hidden', async () => {
  const { asked, list, load } = await setUp();
  await load('');
  await asked[0]?.arrive({ ...page(0), timestamp: 1 });
  await asked[1]?.arrive({ ...page(0), timestamp: 2 });
  expect([asked.length, list().isWhole]).toEqual([2, true]);
});

it('doesn’t call a list empty while it reloads, unless its last row was deleted', async () => {
  const { asked, list, load } = await setUp();
  await load('');
  await asked[0]?.arrive(page());
  await load('');
  expect(list().isWhole).toBe(false);
  await asked[1]?.arrive({ response: { notifications: [row(5)], total: 1 } });
  await act(async () => list().change(() => []));
  await load('');
  expect(list().isWhole).toBe(true);
});

it('skips no row after another one was deleted', async () => {
  const { asked, list, ids, load, more } = await setUp();
  await load('');
  await asked[0]?.arrive(page(5, 4));
  await act(async () =>
    list().change((rows) => rows.filter(({ idnotification }) => idnotification !== 5)),
  );
  await more();
  await asked[1]?.arrive(page(3));
  expect([ids(), asked[1]?.body.offset]).toEqual([[4, 3], 1]);
});

it('shows the results of the latest search, even if an older answer comes later', async () => {
  const { asked, ids, list, load } = await setUp();
  await load('lamp');
  await load('lamb');
  await asked[1]?.arrive(page(2));
  await asked[0]?.arrive(page(1));
  expect(ids()).toEqual([2]);
  await load('lambda');
  await act(async () => list().clear());
  await asked[2]?.arrive(page(3));
  expect(ids()).toEqual([]);
});

it('keeps its rows when a refresh fails, but not for another search', async () => {
  const { asked, ids, load } = await setUp();
  await load('lamp');
  await asked[0]?.arrive(page(1));
  await load('lamp');
  await asked[1]?.fail();
  expect(ids()).toEqual([1]);
  await load('rug');
  await asked[2]?.fail();
  expect(ids()).toEqual([]);
});

it('refreshes as many rows as it has loaded', async () => {
  const { asked, ids, list, load, more } = await setUp();
  const refresh = () => act(async () => void list().refresh({ search: '' }));
  await load('');
  await asked[0]?.arrive(page(5, 4));
  await refresh();
  await asked[1]?.arrive(page(6, 5));
  await more();
  await asked[2]?.arrive(page(4, 3));
  await refresh();
  await asked[3]?.arrive(page(7, 6, 5, 4));
  await refresh();
  expect(ids()).toEqual([7, 6, 5, 4]);
  // By default, a page has five notifications.
  expect(asked.map(({ body }) => body.limit)).toEqual([5, 5, 5, 4, 4]);
});
