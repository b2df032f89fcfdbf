import { actions } from '@/state/domains';
import { createStore } from '@/state/store';
import { fakeHttp, fakeStorage, refusal } from '@/testing/fakeServer';

const { getNotifications, readNotifications, deleteNotifications } = actions.notifications;

const page = (...ids: number[]) => ({
  response: { notifications: ids.map((idnotification) => ({ idnotification, read_date: null })) },
});

/** A device that has stored the three newest notifications. */
async function setUp(answers: Record<string, unknown>) {
  const pages = [page(9, 8, 7), page(3, 2)];
  const { http, requests } = fakeHttp({
    '/Notifications/getList': () => pages.shift(),
    '/Home/launchV2': refusal('No'),
    ...answers,
  });
  const { store } = await createStore(http, fakeStorage({ userToken: 'token-1' }));
  await store.dispatch(getNotifications());
  const held = () =>
    store
      .getState()
      .notifications.data.notifications?.map(({ idnotification, read_date }) =>
        read_date ? `${idnotification} read` : `${idnotification}`,
      );
  const routes = () => requests.slice(1).map(({ route }) => route);
  return { store, held, routes };
}

it.each([{ search: 'lamps' }, { offset: 5 }])(
  'keeps the newest notifications when %j brings others',
  async (wanted) => {
    const { store, held } = await setUp({});
    await store.dispatch(getNotifications(wanted));
    expect(held()).toEqual(['9', '8', '7']);
  },
);

it('updates the count after a notification is read, but not if the server refuses a change', async () => {
  const [read, deletion] = ['/Notifications/read', '/Notifications/delete'];
  const { store, held, routes } = await setUp({ [read]: {}, [deletion]: refusal('No') });
  await store.dispatch(readNotifications({ idnotification: 8 }));
  await store.dispatch(deleteNotifications({ idnotification: 7 }));
  expect(held()).toEqual(['9', '8 read', '7']);
  expect(routes()).toEqual([read, '/Home/launchV2', deletion]);
});
