import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES, type RouteName } from '@/constants/routes';
import { createCategories } from '@/database/dbOperation';
import { back, push } from '@/navigation/navigate';
import type { RawCatalogue } from '@/records/catalogue';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import Landing from './Landing';

const { BATTLES, HOME, LEARNING, LINKS, NOTIFICATIONS } = ROUTES.APP;

/** The server's data. The device only has an older catalogue. */
const answers = {
  '/Notifications/read': {},
  '/Categories/categories': { response: { brands: [{ idbrand: 2, name: 'Sonelle' }] } },
  '/Products/getListV2': ({ idproducts, ean }: Record<string, string[] | undefined>) => ({
    response: idproducts?.[0] === '3' || ean?.[0] === '376' ? [{ idproduct: 3, product: {} }] : [],
  }),
  '/Lessons/getListV2': ({ idlesson }: { idlesson: string[] }) => ({
    response: [
      {
        lesson: { idlesson: Number(idlesson[0]) },
        steps: idlesson[0] === '9' ? [] : [{ type: 'QUIZZ', idquizz: Number(idlesson[0]) * 10 }],
      },
    ],
  }),
  '/Quizzes/get': ({ idquizz }: { idquizz: number }) =>
    idquizz === 80 ? { response: { quizz: { idquizz } } } : refusal('No')(),
  '/Videos/get': () => new Promise(() => {}),
  '/Battles/getV2': ({ idbattle }: { idbattle: number }) =>
    idbattle === 6
      ? refusal('KO-BATTLE-UNKNOWN')()
      : {
          response: {
            battle: { idbattle, status: idbattle === 5 ? 'won' : 'waiting' },
            questions: [],
          },
        },
};

/** Starts at the tabs, where a landing without params leads. */
async function arrive(landing: RouteName, params: object) {
  const drawn = await renderScreen(landing, Landing, answers);
  await act(async () => push(landing, params as never));
  return drawn;
}

beforeEach(() => createCategories({ brands: [] } as unknown as RawCatalogue));

it.each<[RouteName, object, RouteName, object]>([
  [NOTIFICATIONS.NEW_PRODUCT, { data: 3 }, LEARNING.DETAILS, { idproduct: 3 }],
  [NOTIFICATIONS.NEW_PRODUCT, { data: 3, isLike: true }, LEARNING.COMMENTS, { idproduct: 3 }],
  [NOTIFICATIONS.NEW_LESSON, { data: 8 }, LEARNING.QUIZ.RULES, { idlesson: 8, idquizz: 80 }],
  [NOTIFICATIONS.NEW_LESSON, { data: 9 }, LEARNING.DETAILS, { idlesson: 9 }],
  [NOTIFICATIONS.WIN_BATTLE, { data: 5 }, BATTLES.SELECTED, {}],
  [LINKS.PRODUCT, { id: '3', action: 'redirect_id' }, LEARNING.DETAILS, { idproduct: 3 }],
  [LINKS.PRODUCT, { id: '3', action: 'redirect_comment' }, LEARNING.COMMENTS, { idproduct: 3 }],
  [LINKS.PRODUCT, { ean: '376', action: 'redirect_ean' }, LEARNING.DETAILS, { idproduct: 3 }],
  [LINKS.BRAND, { id: '2', action: 'redirect_id' }, LEARNING.LESSONSV3, { title: 'Sonelle' }],
  [LINKS.BATTLE, { id: '4' }, BATTLES.QUIZ, { battle: { id: 4 } }],
  [LINKS.BATTLE, { id: '5' }, BATTLES.SELECTED, { battle: { id: 5 } }],
])('%s with %j is replaced by %s', async (landing, params, name, target) => {
  const { opened, requests } = await arrive(landing, { ...params, idnotification: '50' });
  expect(opened()).toMatchObject({ name, params: target });
  const read = requests.filter(({ route }) => route === '/Notifications/read');
  expect(read.map(({ body }) => body.idnotification)).toEqual([50]);
  await act(async () => back());
  expect(opened()?.name).toBe(HOME.HOME);
});

it.each<[RouteName, object, RouteName]>([
  [NOTIFICATIONS.NEW_PRODUCT, { data: 4 }, HOME.HOME],
  [NOTIFICATIONS.NEW_LESSON, { data: 7 }, HOME.HOME],
  [NOTIFICATIONS.BATTLE, { data: 6 }, BATTLES.HOME],
  [LINKS.BATTLE, { id: '6' }, HOME.HOME],
])('%s with %j says that it is gone, and ends on the tab %s', async (landing, params, tab) => {
  const { opened } = await arrive(landing, params);
  expect(opened()).toMatchObject({ name: HOME.HOME, params: { screen: tab } });
  // In the app, dialogs cover all screens. In this test the tabs cover the dialog.
  const covered = { includeHiddenElements: true };
  expect(await screen.findByText("This isn't available any more", covered)).toBeOnTheScreen();
  await userEvent.press(screen.getAllByText('Close', covered)[0] as never);
});

it('keeps the previous page open below, even one of the same kind', async () => {
  const reading = { idproduct: 1, idlesson: 10 };
  const { opened } = await arrive(NOTIFICATIONS.NEW_PRODUCT, {});
  await act(async () => push(LEARNING.DETAILS, reading));
  await act(async () => push(NOTIFICATIONS.NEW_PRODUCT, { data: 3 } as never));
  expect(opened()?.params).toMatchObject({ idproduct: 3 });
  await act(async () => back());
  expect(opened()?.params).toEqual(reading);
});

it('opens a battle on top of the one being played', async () => {
  const played = { battle: { id: 3 }, questions: [] } as never;
  const { opened } = await arrive(LINKS.BATTLE, {});
  await act(async () => push(BATTLES.QUIZ, played));
  await act(async () => push(LINKS.BATTLE, { id: '4' } as never));
  expect(opened()?.params).toMatchObject({ battle: { id: 4 } });
  await act(async () => back());
  expect(opened()?.params).toEqual(played);
});

it('is skipped on the way back from a page on top of it', async () => {
  const { opened, requests } = await arrive(NOTIFICATIONS.NEW_VIDEO, { data: 4 });
  await act(async () => push(HOME.BONUS));
  await act(async () => back());
  expect(opened()?.name).toBe(HOME.HOME);
  expect(requests.filter(({ route }) => route === '/Videos/get')).toHaveLength(1);
});

it('a link without an id opens Home, without an error', async () => {
  const { opened } = await arrive(NOTIFICATIONS.NEW_CATEGORY, { data: Number.NaN });
  expect(opened()?.name).toBe(HOME.HOME);
  expect(screen.queryByText('Close', { includeHiddenElements: true })).toBeNull();
});
