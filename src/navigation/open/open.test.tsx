import { act, screen, userEvent } from '@testing-library/react-native';
import { useEffect } from 'react';
import { ROUTES } from '@/constants/routes';
import { database } from '@/database/database';
import {
  cleanDatabase,
  createCategories,
  createLessons,
  createProduct3,
} from '@/database/dbOperation';
import { back, go } from '@/navigation/navigate';
import type { RawCatalogue } from '@/records/catalogue';
import type { RawLessonPage } from '@/records/lessonPage';
import type { RawLaunchProduct } from '@/records/product';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import { toCategory, toCollection, toParentCategory } from './catalogue';
import { toLesson, toProduct, toQuiz } from './lesson';
import { toBattle, toPromotion } from './others';
import { type Open, useOpen } from './useOpen';

const { LEARNING, BATTLES, HOME, TOOLBOX } = ROUTES.APP;

const collection = { idcollection: 7, lesson: { idlesson: 70 } };
const catalogue = {
  categories_products: [{ idcategory_store: 1, name: 'Audio' }],
  categories_skills: [{ blocks: [{ code: 'collections', data: [collection] }] }],
  skills: [{ idcategory_store: 2, name: 'Listening' }],
} as unknown as RawCatalogue;
const lessons = (...steps: object[]) => ({ response: [{ lesson: {}, steps }] });
const battle = (status: string) => ({ response: { battle: { status }, questions: [] } });

let open: Open;
function Somewhere() {
  const ways = useOpen('somewhere_view');
  useEffect(() => {
    open = ways;
  });
  return null;
}

async function setUp(answers: Record<string, unknown> = {}) {
  const drawn = await renderScreen(HOME.BONUS, Somewhere, answers);
  const from: Open = async (...args) => {
    let isOpen = false;
    await act(async () => {
      isOpen = await open(...args);
    });
    return isOpen;
  };
  return { ...drawn, from };
}

beforeAll(async () => {
  await createProduct3([{ idproduct: 1, idlesson: [10] } as RawLaunchProduct]);
});

beforeEach(() => createCategories(catalogue));

it('opens a stored product without a request, and requests any other first', async () => {
  const { from, opened, requests } = await setUp({
    '/Products/getListV2': { response: [{ idproduct: 2, product: {} }] },
  });
  await from(toProduct, { idlesson: 10 });
  expect(opened()).toMatchObject({ name: LEARNING.DETAILS, params: { idproduct: 1 } });
  expect(requests).toEqual([]);
  await act(async () => back());
  await from(toProduct, { products: [{ idproduct: 2 }] });
  expect(opened()).toMatchObject({ name: LEARNING.DETAILS, params: { idproduct: 2 } });
  expect(requests).toHaveLength(1);
});

it.each<[string, string, unknown]>([
  ['is gone', 'any more', { response: [] }],
  ['is refused', 'any more', refusal('No')],
  ['is out of reach', 'internet connection', () => Promise.reject(new Error())],
])('says so when what was tapped %s', async (_case, words, answer) => {
  const { from, opened } = await setUp({ '/Products/getListV2': answer });
  expect(await from(toProduct, { products: [{ idproduct: 3 }] })).toBe(false);
  expect(opened()?.name).toBe(HOME.BONUS);
  expect(await screen.findByText(words, { exact: false })).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
});

it('opens only the last thing tapped, and nothing once the member has moved on', async () => {
  const answers = { response: [{ idproduct: 2 }] };
  let arrive = () => {};
  const late = () =>
    new Promise((resolve) => {
      arrive = () => resolve(answers);
    });
  const { from, opened } = await setUp({ '/Products/getListV2': late });
  const first = open(toProduct, { products: [{ idproduct: 4 }] });
  await from(toProduct, { idlesson: 10 });
  await act(async () => back());
  await act(async () => arrive());
  expect(await first).toBe(false);
  expect(opened()?.name).toBe(HOME.BONUS);

  const second = open(toProduct, { products: [{ idproduct: 5 }] });
  await act(async () => go(HOME.HOME));
  await act(async () => arrive());
  expect(await second).toBe(false);
  expect(opened()?.name).toBe(HOME.HOME);
});

it('opens the collection that a lesson belongs to, even one of skills', async () => {
  const { from, opened } = await setUp();
  await from(toLesson, { idlesson: 70 });
  const page = { name: LEARNING.DETAILSCOLLECTION, params: { dataCollection: collection } };
  expect(opened()).toMatchObject(page);
  await act(async () => back());
  await from(toCollection, 7);
  expect(opened()).toMatchObject(page);
});

it('finds a category that arrived while the stored ones were searched', async () => {
  const newer = { ...catalogue, skills: [{ idcategory_store: 3, name: 'Selling' }] };
  const { from, opened, store } = await setUp({ '/Categories/categories': { response: newer } });
  jest.spyOn(database, 'read').mockImplementationOnce(async () => {
    await store.dispatch(actions.products.getCategories());
    return [];
  });
  await from(toCategory, 3);
  expect(opened()).toMatchObject({ name: LEARNING.LESSONSV3, params: { title: 'Selling' } });
});

it('opens a lesson before the catalogue has arrived', async () => {
  await cleanDatabase();
  const { from, opened } = await setUp();
  await from(toLesson, { idlesson: 10 });
  expect(opened()).toMatchObject({ name: LEARNING.DETAILS, params: { idlesson: 10 } });
});

it('opens categories of products and of skills', async () => {
  const { from, opened } = await setUp();
  await from(toCategory, 1);
  expect(opened()).toMatchObject({
    name: LEARNING.LESSONSV3COLLECTION,
    params: { title: 'Audio' },
  });
  await from(toCategory, 2);
  expect(opened()).toMatchObject({ name: LEARNING.LESSONSV3, params: { title: 'Listening' } });
  expect(await from(toCategory, 3)).toBe(false);
});

it('opens a group of skills with its skills', async () => {
  const categories = { skills_parents: [{ idcategory: 5, name: 'Know-how', categories: [2] }] };
  const response = { timestamp: 1, member: {}, categories };
  const { from, opened, store } = await setUp({
    '/Home/launchV2': { member_key_points: {}, response },
  });
  await act(async () => void (await store.dispatch(actions.auth.launch())));
  await from(toParentCategory, 5);
  expect(opened()).toMatchObject({
    name: LEARNING.LEARNINGV2DETAILS,
    params: { item: { name: 'Know-how' }, cat: 'skills' },
  });
});

it('finds the quiz of a lesson, and says so where there is none', async () => {
  const { from, opened } = await setUp({
    '/Lessons/getListV2': ({ idlesson }: { idlesson: string[] }) =>
      idlesson[0] === '8' ? lessons({ type: 'QUIZZ', idquizz: 80 }) : lessons({ type: 'VIDEO' }),
  });
  expect(await from(toQuiz, { idlesson: 9 })).toBe(false);
  await from(toQuiz, { idlesson: 8 });
  expect(opened()).toMatchObject({ name: LEARNING.QUIZ.RULES, params: { idquizz: 80 } });
});

it('finds a quiz that the stored lesson does not have yet', async () => {
  await createLessons([{ lesson: { idlesson: 6 }, steps: [] } as unknown as RawLessonPage]);
  const { from, opened } = await setUp({
    '/Lessons/getListV2': lessons({ type: 'QUIZZ', idquizz: 60 }),
  });
  await from(toQuiz, { idlesson: 6 });
  expect(opened()).toMatchObject({ name: LEARNING.QUIZ.RULES, params: { idquizz: 60 } });
});

it.each([
  ['waiting', BATTLES.REQUEST],
  ['won', BATTLES.SELECTED],
  ['lost', BATTLES.SELECTED],
  ['no_play', BATTLES.SELECTED],
  ['finish', HOME.HOME],
])('opens a battle that is %s', async (status, page) => {
  const { from, opened } = await setUp({ '/Battles/getV2': battle(status) });
  await from(toBattle, { idbattle: 1 });
  expect(opened()?.name).toBe(page);
});

it('opens a promotion that is not stored yet, but none that is gone', async () => {
  const response = { timestamp: 1, member: {}, promo: [{ idpromo: 5 }] };
  const { from, opened } = await setUp({ '/Home/launchV2': { member_key_points: {}, response } });
  expect(await from(toPromotion, { idpromo: 5 })).toBe(true);
  expect(opened()).toMatchObject({ name: TOOLBOX.PROMO, params: { idpromo: 5 } });
  expect(await from(toPromotion, { idpromo: 6 })).toBe(false);
});
