import { act, fireEvent, screen } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { actions } from '@/state/domains';
import { renderScreen } from '@/testing/renderScreen';
import { twoCompanies } from '@/testing/twoCompanies';
import { Notices } from './Notices';

const news = [1, 2, 3, 4].map((idnotification) => ({
  idnotification,
  type: 'new_product',
  title: `News ${idnotification}`,
  body: '',
  create_date: '2027-01-01 10:00:00',
  data: { idproduct: 7 },
}));

let unseen = news;
const answers = {
  ...twoCompanies,
  '/Home/launchV2': (body: object) => ({
    ...twoCompanies['/Home/launchV2'](body as never),
    member_key_points: { battles: 0, notification: unseen, notifications: 4 },
  }),
  '/Products/getListV2': { response: [{ idproduct: 7, product: {} }] },
  '/Notifications/view': {},
  '/Notifications/read': {},
};

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const shown = () => screen.queryAllByText(/^News/).map(({ children }) => children[0]);

async function setUp(isFree = true) {
  const drawn = await renderScreen(
    ROUTES.APP.HOME.BONUS,
    () => <Notices isFree={isFree} />,
    answers,
  );
  await act(() =>
    drawn.store.dispatch(actions.auth.login({ email: '1', password: 'a', idstore: 7 })),
  );
  await act(() => drawn.store.dispatch(actions.auth.launch()));
  await pass(1000);
  const marked = (mark: 'view' | 'read') =>
    drawn.requests
      .filter(({ route }) => route === `/Notifications/${mark}`)
      .map(({ body }) => body.idnotification);
  return { ...drawn, marked };
}

beforeEach(() => {
  jest.useFakeTimers();
  unseen = news;
});
afterEach(() => jest.useRealTimers());

it('shows three cards for a moment, and none again after the next launch', async () => {
  const { marked, store } = await setUp();
  expect(shown()).toEqual(['News 1', 'News 2', 'News 3']);
  await pass(4500);
  expect(marked('view')).toEqual([[1, 2, 3, 4]]);
  await act(() => store.dispatch(actions.auth.launch()));
  await pass(2000);
  expect(shown()).toEqual([]);
});

it('closing one card keeps the others longer', async () => {
  const { marked } = await setUp();
  await pass(4000);
  await fireEvent.press(screen.getByRole('button', { name: 'Show more: News 2' }));
  await pass(500);
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await pass(4000);
  expect(shown()).toEqual(['News 1', 'News 3']);
  expect(marked('view')).toEqual([[2]]);
});

it('a tapped card opens its page, is marked as read, and disappears', async () => {
  const { marked, opened } = await setUp();
  await fireEvent.press(screen.getByText('News 2'));
  await pass(500);
  expect(opened()).toMatchObject({ name: ROUTES.APP.LEARNING.DETAILS, params: { idproduct: 7 } });
  expect(marked('read')).toEqual([2]);
  expect(marked('view')).toEqual([[1, 2, 3, 4]]);
});

it('hides news already seen in the list of notifications', async () => {
  const { store } = await setUp();
  expect(shown()).toHaveLength(3);
  unseen = [];
  await act(() => store.dispatch(actions.notifications.notificationsViewed({})));
  await pass(1000);
  expect(shown()).toEqual([]);
});

it('waits while something else covers the page', async () => {
  await setUp(false);
  await pass(2000);
  expect(shown()).toEqual([]);
});
