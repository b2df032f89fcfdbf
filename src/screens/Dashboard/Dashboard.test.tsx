import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { showDialog } from '@/components/common/showDialog';
import { ROUTES } from '@/constants/routes';
import type { Body } from '@/services/wire';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import ToolboxDashboard from './ToolboxDashboard';

jest.mock('@/components/common/showDialog', () => ({
  ...jest.requireActual('@/components/common/showDialog'),
  showDialog: jest.fn(),
}));

const [STATS, LIKE] = ['/Manager/posStats', '/Manager/addLike'];

const ada = {
  ...{ idmember: 1, idstore_pos: 7, firstname: 'Ada', lastname: 'Lee', type: 'public' },
  ...{ manager_can_like: 'yes', manager_like: null as string | null },
  categories_stores: [{ category: 'Phones', medal: 'GOLD', formation_rate: 67.5 }],
};

const answer = (response: object = {}) => ({
  metadata: { start_date: '2026-10-03' },
  response: {
    pos: { lessons_rate: '45.5', lessons_rate_last_period: 0, average_quizz: 8.9 },
    pos_formation_rate: Array.from({ length: 15 }, (_, at) => ({
      date: new Date(Date.UTC(2025, 9 + at, 1, 12)).toISOString().slice(0, 10),
      formation_rate: at,
    })),
    members: [ada],
    ...response,
  },
});

async function setUp(stats: unknown = answer(), others: Record<string, unknown> = {}) {
  const answers: Record<string, unknown> = { [STATS]: stats, ...others };
  const drawn = await renderScreen(ROUTES.APP.TOOLBOX.DASHBOARD, ToolboxDashboard, answers);
  await act(async () => {});
  return { ...drawn, answers, user: userEvent.setup() };
}

it('shows the figures as sent, and describes the last twelve months to screen readers', async () => {
  await setUp();
  expect(await screen.findByText('45.5%')).toBeOnTheScreen();
  expect(screen.queryByText(/Previous period/)).toBeNull();
  expect(screen.getByText('68%')).toBeOnTheScreen();
  const months = await screen.findAllByRole('img', { name: /^[A-Z][a-z]{2} \d+%$/ });
  expect(months.map((month) => month.props['aria-label'])).toEqual(
    'Jan 3%,Feb 4%,Mar 5%,Apr 6%,May 7%,Jun 8%,Jul 9%,Aug 10%,Sep 11%,Oct 12%,Nov 13%,Dec 14%'.split(
      ',',
    ),
  );
});

it.each([
  ['nobody', [], 'There are no members in this team'],
  ['a colleague with a private profile', [{ ...ada, type: 'private' }], 'Unavailable activity'],
  ['a newcomer', [{ ...ada, categories_stores: null }], 'No activity!'],
])('says why there is no activity for a team of %s', async (_who, members, text) => {
  await setUp(answer({ members, pos_formation_rate: [] }));
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(screen.queryByText('Activity this year')).toBeNull();
});

it('thanks a colleague, and takes it back', async () => {
  let given: unknown = null;
  const { user } = await setUp(() => answer({ members: [{ ...ada, manager_like: given }] }), {
    [LIKE]: ({ type }: Body) => {
      given = type;
    },
    '/Manager/deleteLike': () => {
      given = null;
    },
  });
  const thank = () => screen.findByRole('button', { name: 'Say thank you, picture 2' });
  await user.press(await thank());
  expect(given).toBe('like_2');
  expect(await thank()).toBeDisabled();
  await user.press(screen.getByRole('button', { name: 'Like: Undo' }));
  expect(given).toBeNull();
  expect(await thank()).toBeEnabled();
});

it('keeps the last like, even if the server is slow with the first', async () => {
  const heard: unknown[] = [];
  let hear = () => {};
  const { user } = await setUp(
    () => answer({ members: [{ ...ada, manager_like: heard.at(-1) ?? null }] }),
    {
      [LIKE]: async ({ type }: Body) => {
        if (type === 'like_1') await new Promise<void>((resolve) => (hear = resolve));
        heard.push(type);
      },
    },
  );
  for (const at of [1, 3, 2]) {
    await user.press(await screen.findByRole('button', { name: `Say thank you, picture ${at}` }));
  }
  await act(async () => hear());
  expect(heard).toEqual(['like_1', 'like_2']);
  expect(screen.getByRole('button', { name: 'Say thank you, picture 2' })).toBeDisabled();
});

it.each([
  ['a new like', null, 'Say thank you, picture 1'],
  ['the removal of a like', 'like_1', 'Like: Undo'],
])('keeps %s despite a late answer to an earlier request', async (_what, before, name) => {
  const former = answer({ members: [{ ...ada, manager_like: before }] });
  const { answers, store, user } = await setUp(former, { [LIKE]: {}, '/Manager/deleteLike': {} });
  const late: ((stats: unknown) => void)[] = [];
  answers[STATS] = () => new Promise((resolve) => late.push(resolve));
  await act(async () => void store.dispatch(actions.members.getManagerStat()));
  await user.press(await screen.findByRole('button', { name }));
  await act(async () => late[0]?.(former));
  const undo = screen.queryByRole('button', { name: 'Like: Undo' });
  expect(undo === null).toBe(before !== null);
});

it('selects the last colleague if the team has become smaller', async () => {
  const bob = { ...ada, idmember: 2, firstname: 'Bob' };
  const { answers, store } = await setUp(answer({ members: [ada, bob] }));
  const swiped = { nativeEvent: { contentOffset: { x: 1000, y: 0 } } };
  let row = await screen.findByRole('button', { name: /Bob/ });
  while (row.parent && row.type !== 'RCTScrollView') row = row.parent;
  await fireEvent.scroll(row, swiped);
  answers[STATS] = answer();
  await act(async () => void store.dispatch(actions.members.getManagerStat()));
  expect(screen.getByRole('button', { name: 'Say thank you, picture 1' })).toBeEnabled();
});

it('says so when a like was refused, and offers it again', async () => {
  const { user } = await setUp(answer(), { [LIKE]: refusal('No') });
  const thank = await screen.findByRole('button', { name: 'Say thank you, picture 1' });
  await user.press(thank);
  expect(showDialog).toHaveBeenCalledWith(
    expect.objectContaining({ text: 'Oops, something went wrong' }),
  );
  expect(thank).toBeEnabled();
});

it('has a dash for figures that a new shop does not have yet', async () => {
  await setUp(answer({ pos: {} }));
  expect(screen.getAllByText('–')).toHaveLength(2);
});

it('says that access was refused, and offers no retry', async () => {
  await setUp(refusal('No'));
  expect(screen.getByText("You don't have access to this page")).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

it('tries again when no answer has come', async () => {
  const { answers, user } = await setUp(() => Promise.reject(new Error('offline')));
  answers[STATS] = answer();
  await user.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText(/^Ada/)).toBeOnTheScreen();
});
