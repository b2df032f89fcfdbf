import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { createCategories, createProduct3 } from '@/database/dbOperation';
import { back } from '@/navigation/navigate';
import { storage } from '@/platform/storage';
import type { RawCollection } from '@/records/catalogue';
import type { RawFeedBlock, RawFeedLesson } from '@/records/feed';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import HomeNewDashboard from './HomeNewDashboard';

const lesson = (idlesson: number, title: string): RawFeedLesson => ({
  idlesson,
  title,
  brand: 'Lumio',
  products: [{ idproduct: idlesson * 10, name: title, brand: 'Lumio', lifestyle_picture: [] }],
});
const lamp = lesson(1, 'Lamp');
const radio = lesson(2, 'Radio');

function block(position: number, part: Partial<RawFeedBlock>): RawFeedBlock {
  const frame = { idfeed_block: position, position, title: null, hide: 'no' };
  return { ...frame, ...part } as RawFeedBlock;
}

const catalogue = (collections: Partial<RawCollection>[] = []) => ({
  categories_products: [
    { idcategory_store: 1, blocks: [{ code: 'collections', data: collections }] },
  ],
});

/** Home with a feed. */
async function setUp(feed: RawFeedBlock[], collections?: Partial<RawCollection>[]) {
  await createCategories(catalogue(collections) as never);
  await createProduct3([{ idproduct: 10 }, { idproduct: 20 }] as never);
  const answers: Record<string, unknown> = {
    '/Feeds/getListV3': { response: feed },
    '/LessonsTodos/delete': { response: {} },
  };
  const home = await renderScreen(ROUTES.APP.HOME.HOMENEW, HomeNewDashboard, answers);
  const user = userEvent.setup();
  const press = async (name: string | RegExp) =>
    user.press(await screen.findByRole('button', { name }));
  const settle = () => act(async () => void (await new Promise((done) => setTimeout(done, 50))));
  await settle();
  return { ...home, answers, press, settle };
}

const headings = () => screen.getAllByRole('heading').map((node) => node.props.children);

it('shows the blocks in their order, and only those with something to show', async () => {
  await setUp([
    block(5, { code: 'new_lesson', title: 'Fifth', data: { lessons: [] } }),
    block(1, { code: 'resume_lesson', title: 'Empty', data: { lessons: [] } }),
    block(3, { code: 'top_lesson', title: 'Third', data: { idlessons: [1], lessons: [lamp] } }),
    block(2, { code: 'banners', banner_type: null, title: 'Elsewhere', data: [] }),
    block(4, { code: 'from_the_future', title: 'Unknown', data: null } as never),
  ]);
  expect(headings()).toEqual(['Third', 'Fifth']);
});

it('welcomes the members of a company that has no feed yet', async () => {
  await renderScreen(ROUTES.APP.HOME.HOMENEW, HomeNewDashboard, {
    '/Feeds/getListV3': { response: null },
  });
  expect(await screen.findByText('Welcome')).toBeVisible();
});

it('offers a retry without a feed, and keeps the last feed if a refresh fails', async () => {
  const feed = [block(1, { code: 'new_lesson', title: 'New', data: { lessons: [lamp] } })];
  const answers: Record<string, unknown> = { '/Feeds/getListV3': refusal('No') };
  const { store } = await renderScreen(ROUTES.APP.HOME.HOMENEW, HomeNewDashboard, answers);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  answers['/Feeds/getListV3'] = { response: feed };
  await userEvent.press(retry);
  await screen.findByText('Lamp');

  for (const answer of [refusal('No'), { response: null }]) {
    answers['/Feeds/getListV3'] = answer;
    await act(async () => void (await store.dispatch(actions.feeds.getFeeds())));
    expect(headings()).toEqual(['New']);
  }
});

it('opens the lesson that was tapped: its collection, or else its product', async () => {
  const feed = [
    block(1, { code: 'top_lesson', data: { idlessons: [2, 1], lessons: [lamp, radio] } }),
    block(2, { code: 'pined_lesson', data: { lessons: [lamp] } }),
  ];
  const evening = { idcollection: 7, lesson: { idlesson: 1 } } as RawCollection;
  const { press, settle, opened } = await setUp(feed, [evening]);
  await press(/^1.*Radio/);
  await settle();
  const { DETAILS, DETAILSCOLLECTION } = ROUTES.APP.LEARNING;
  expect(opened()).toMatchObject({ name: DETAILS, params: { idlesson: 2, idproduct: 20 } });
  await act(async () => back());
  await press(/^2.*Lamp/);
  await settle();
  expect(opened()).toMatchObject({ name: DETAILSCOLLECTION, params: { dataCollection: evening } });
});

it('refreshes the feed when the member returns from another page', async () => {
  const { requests, settle } = await setUp([
    block(1, { code: 'pined_lesson', data: { lessons: [lamp] } }),
  ]);
  const count = () => requests.filter(({ route }) => route === '/Feeds/getListV3').length;
  const before = count();
  await userEvent.press(screen.getByRole('button', { name: /^Profile/ }));
  await act(async () => back());
  await settle();
  expect(count()).toBe(before + 1);
});

it('shows on the tapped tile that its page is loading', async () => {
  const unknown = lesson(3, 'Kettle');
  const { answers, press, settle, opened } = await setUp([
    block(1, { code: 'new_lesson', data: { lessons: [unknown] } }),
  ]);
  let arrive = () => {};
  answers['/Products/getListV2'] = () =>
    new Promise((resolve) => {
      arrive = () => resolve({ response: [{ idproduct: 30 }] });
    });
  await press(/Kettle/);
  expect(await screen.findByRole('button', { busy: true })).toHaveTextContent(/Kettle/);
  await act(async () => arrive());
  await settle();
  expect(opened()).toMatchObject({ params: { idproduct: 30 } });
});

it('refreshes the feed once a lesson is unpinned, but not after a refusal', async () => {
  const feed = [block(1, { code: 'pined_lesson', data: { lessons: [lamp, radio] } })];
  const { answers, requests, press, settle } = await setUp(feed);
  const count = () => requests.filter(({ route }) => route === '/Feeds/getListV3').length;
  const before = count();
  const { '/LessonsTodos/delete': accept } = answers;
  answers['/LessonsTodos/delete'] = refusal('No');
  await press(/Remove.*Lamp/);
  await settle();
  expect(count()).toBe(before);
  await press('Close');

  answers['/LessonsTodos/delete'] = accept;
  answers['/Feeds/getListV3'] = {
    response: [block(1, { code: 'pined_lesson', data: { lessons: [radio] } })],
  };
  await press(/Remove.*Lamp/);
  await settle();
  expect(
    requests.filter(({ route }) => route === '/LessonsTodos/delete').at(-1)?.body,
  ).toMatchObject({
    idlesson: 1,
  });
  expect(screen.queryByText('Lamp')).toBeNull();
  expect(screen.getByText('Radio')).toBeOnTheScreen();
});

it('removes a lesson only from the row to resume, and that row with its last lesson', async () => {
  const { press, settle } = await setUp([
    block(1, { code: 'resume_lesson', title: 'Resume', data: { lessons: [lamp] } }),
    block(2, { code: 'new_lesson', title: 'New', data: { lessons: [lamp] } }),
  ]);
  await press('Show more: Lamp');
  await press('Remove from section');
  await press('Cancel');
  expect(headings()).toContain('Resume');
  await press('Show more: Lamp');
  await press('Remove from section');
  await press('Remove');
  await settle();
  expect(headings()).toEqual(['New']);
  expect(screen.getByText('Lamp')).toBeOnTheScreen();
  expect(await storage.get('hidedlessons')).toEqual([1]);
});

it('opens without removed lessons, even before the device has read which they are', async () => {
  await storage.set('hidedlessons', [1]);
  const feed = [block(1, { code: 'resume_lesson', data: { lessons: [lamp, radio] } })];
  const { unmount } = await setUp(feed);
  await unmount();
  const reading = jest.spyOn(storage, 'get').mockReturnValue(new Promise(() => {}));
  await setUp(feed);
  expect(screen.getByRole('button', { name: /^Radio/ })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^Lamp/ })).toBeNull();
  reading.mockRestore();
});

it('closing the menu cancels the page that it was opening', async () => {
  const { answers, press, settle, opened } = await setUp([
    block(1, { code: 'resume_lesson', data: { lessons: [radio] } }),
  ]);
  const { promise, resolve } = Promise.withResolvers<object>();
  answers['/Lessons/getListV2'] = () => promise;
  await press('Show more: Radio');
  await press('Go to the quiz');
  await fireEvent(screen.getByLabelText('Radio'), 'requestClose');
  const steps = [{ type: 'QUIZZ', idquizz: 10 }];
  await act(async () => resolve({ response: [{ lesson: { idlesson: 2 }, steps }] }));
  await settle();
  expect(opened()?.name).toBe(ROUTES.APP.HOME.HOMENEW);
});
