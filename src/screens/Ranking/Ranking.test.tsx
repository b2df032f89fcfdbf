import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { back, go, navigationRef } from '@/navigation/navigate';
import type { Body } from '@/services/wire';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import RankingHome from './RankingHome';

const { HOME, FILTERS } = ROUTES.APP.RANKING;

const RANKING = '/Rankings/getV2';

const row = (rank: number) => ({ idmember: rank, rank, username: `Member ${rank}`, rank_xp: rank });

/** A ranking of 25 members in pages of ten. The member's own rank is `own`. */
const boardOf =
  (own: number) =>
  ({ offset = 0, limit = 10, month }: Body) => ({
    response: {
      ranking: own,
      ranking_xp: 100,
      total: 25,
      current: { ...row(99), username: 'Ada' },
      rankings: Array.from({ length: 25 }, (_, at) => row(at + 1)).slice(
        Number(offset),
        Number(offset) + Number(limit),
      ),
      filters: { month },
    },
  });

async function setUp(ranking: unknown = boardOf(28)) {
  const answers: Record<string, unknown> = {
    [RANKING]: ranking,
    '/Rankings/getListV2': { response: { status: 'in_progress', list: [] } },
  };
  const drawn = await renderScreen(HOME, RankingHome, answers);
  return {
    ...drawn,
    answers,
    /** The bodies of the ranking requests, without the token and empty fields. */
    asked: () =>
      drawn.requests
        .filter(({ route }) => route === RANKING)
        .map(({ body: { authentification_token: _, ...body } }) =>
          Object.fromEntries(Object.entries(body).filter(([, value]) => value != null)),
        ),
  };
}

function scrollDown() {
  let list = screen.getByText('Member 1');
  while (list.parent && list.type !== 'RCTScrollView') list = list.parent;
  return fireEvent.scroll(list, {
    nativeEvent: {
      contentOffset: { x: 0, y: 600 },
      contentSize: { height: 1000, width: 390 },
      layoutMeasurement: { height: 500, width: 390 },
    },
  });
}

async function leaveAndReturn() {
  await act(async () => go(FILTERS));
  await act(async () => back());
}

it('shows the level of a beginner, which may come as 0', async () => {
  const beginner = { ...row(1), idmember_level: 5 };
  const { store, answers } = await setUp({ response: { rankings: [beginner], total: 1 } });
  answers['/Home/launchV2'] = {
    member_key_points: {},
    response: { timestamp: 1, member: {}, levels: [{ idmember_level: 5, code: 0, status: 'on' }] },
  };
  await act(async () => void (await store.dispatch(actions.auth.launch())));
  expect(screen.getByText('Level 0')).toBeOnTheScreen();
});

it('shows the saved ranking if the request fails, or an error if there is none', async () => {
  const { store, answers } = await setUp(refusal('No'));
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeOnTheScreen();
  expect(screen.queryByText('No ranking available')).toBeNull();
  answers[RANKING] = boardOf(28);
  await act(
    async () => void (await store.dispatch(actions.ranking.getRanking({ type: 'member' }))),
  );
  expect(screen.getByText('Member 1')).toBeOnTheScreen();
  expect(screen.getByText('# 28')).toBeOnTheScreen();
});

it('reloads all rows seen so far on return, to keep the scroll position', async () => {
  const { asked } = await setUp();
  await screen.findByText('Member 1');
  await scrollDown();
  await leaveAndReturn();
  expect(asked()).toEqual([
    { type: 'member' },
    { type: 'member', offset: 10, limit: 40 },
    { type: 'member', limit: 25 },
  ]);
});

it('opens the tab that a link names, but only once', async () => {
  const { asked } = await setUp();
  await screen.findByText('Member 1');
  await act(async () => navigationRef.setParams({ cat: 'current' }));
  expect(asked().at(-1)).toEqual({ type: 'store_pos' });
  await userEvent.press(screen.getByRole('tab', { name: 'Stores' }));
  await leaveAndReturn();
  expect(asked().at(-1)).toMatchObject({ type: 'pos' });
});

const none = { year: null, month: null, idbrand: null, idcategory_store: null };

it('applies the saved filters to all pages, and keeps them until others are saved', async () => {
  const { asked, store } = await setUp();
  await screen.findByText('Member 1');
  await act(async () => go(FILTERS));
  const fromFilters = { ...none, month: 0 };
  await act(async () => navigationRef.navigate(HOME, { fromFilters }, { pop: true }));
  expect(screen.getByRole('button', { name: /January/ })).toBeOnTheScreen();
  await scrollDown();
  await leaveAndReturn();
  expect(asked().slice(1)).toEqual([
    { type: 'member', month: 1 },
    { type: 'member', month: 1, offset: 10, limit: 40 },
    { type: 'member', month: 1, limit: 25 },
  ]);
  // The saved ranking is the unfiltered one, for the next start.
  expect(store.getState().ranking.data.boards.member?.filters).toMatchObject({ month: null });
});
