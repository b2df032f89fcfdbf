import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { back } from '@/navigation/navigate';
import type { Body } from '@/services/wire';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import NotificationList from './NotificationList';

const { HOME, NOTIFICATIONS } = ROUTES.APP;

/** A server with twelve notifications that can be read and deleted. */
async function setUp(answers: Record<string, unknown> = {}) {
  let held = Array.from({ length: 12 }, (_, index) => ({
    idnotification: 12 - index,
    title: `News ${12 - index}`,
    type: 'banner_link',
    read_date: null as string | null,
    data: { link: 'https://shop.example' },
  }));
  return renderScreen(NOTIFICATIONS.NOTIFICATION_LIST, NotificationList, {
    '/Notifications/getList': ({ offset, limit, search }: Body) => {
      const found = held.filter(({ title }) => title.includes(String(search ?? '')));
      const first = Number(offset ?? 0);
      return { response: { notifications: found.slice(first, first + Number(limit)) } };
    },
    '/Notifications/view': {},
    '/Notifications/read': ({ idnotification }: Body) => {
      held = held.map((entry) =>
        entry.idnotification === idnotification ? { ...entry, read_date: '2026-01-01' } : entry,
      );
      return {};
    },
    '/Notifications/delete': ({ idnotification }: Body) => {
      held = held.filter((entry) => entry.idnotification !== idnotification);
      return {};
    },
    ...answers,
  });
}

const shown = () =>
  screen.queryAllByText(/^News/).map(({ props }) => Number(props.children.slice(5)));

async function scrollDown() {
  let list = screen.getByText(/^News 12|^News 11$/);
  while (list.parent && list.type !== 'RCTScrollView') list = list.parent;
  await fireEvent.scroll(list, {
    nativeEvent: {
      contentOffset: { x: 0, y: 600 },
      contentSize: { height: 1000, width: 390 },
      layoutMeasurement: { height: 500, width: 390 },
    },
  });
  await act(async () => new Promise((resolve) => setTimeout(resolve, 450)));
}

async function deleteFirst() {
  await userEvent.press(screen.getAllByRole('button', { name: /^Show more: News/ })[0] as never);
  await userEvent.press(screen.getByRole('button', { name: 'Delete' }));
  await userEvent.press(screen.getByRole('button', { name: /^Delete/ }));
}

it('skips no notification after a deletion', async () => {
  await setUp();
  await screen.findByText('News 12');
  await deleteFirst();
  expect(shown()).toEqual([11, 10, 9, 8, 7]);
  await scrollDown();
  await scrollDown();
  expect(shown()).toEqual([11, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1]);
});

it('keeps a notification that could not be deleted, and says so', async () => {
  await setUp({ '/Notifications/delete': refusal('No') });
  await screen.findByText('News 12');
  await deleteFirst();
  expect(shown()).toContain(12);
  expect(screen.getByText('Oops, something went wrong')).toBeOnTheScreen();
});

it('shows the search results even if a deletion was pending', async () => {
  const { promise, resolve } = Promise.withResolvers<object>();
  await setUp({ '/Notifications/delete': () => promise });
  await screen.findByText('News 12');
  await deleteFirst();
  const field = screen.getByPlaceholderText('Search news...');
  await userEvent.type(field, 'News 1', { submitEditing: true });
  await act(async () => resolve({}));
  expect(shown()).toEqual([12, 11, 10, 1]);
});

it('keeps the search on return from a notification, which is then marked as read', async () => {
  const { opened, requests } = await setUp();
  await screen.findByText('News 12');
  const field = screen.getByPlaceholderText('Search news...');
  await userEvent.type(field, 'News 1', { submitEditing: true });
  expect(shown()).toEqual([12, 11, 10, 1]);
  expect(screen.getAllByLabelText('Unread')).toHaveLength(4);
  await userEvent.press(screen.getByText('News 11'));
  expect(opened()?.name).toBe(HOME.NEWSLETTER);
  await act(async () => back());
  expect(shown()).toEqual([12, 11, 10, 1]);
  expect(screen.getAllByLabelText('Unread')).toHaveLength(3);
  const searches = requests.filter(({ route }) => route === '/Notifications/getList');
  expect(searches.slice(1).map(({ body }) => body.search)).toEqual(
    searches.slice(1).map(() => 'News 1'),
  );
});
