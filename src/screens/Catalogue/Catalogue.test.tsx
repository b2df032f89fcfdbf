import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { database } from '@/database/database';
import { cleanDatabase, createCategories } from '@/database/dbOperation';
import { back, go } from '@/navigation/navigate';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import {
  LearningCategories,
  LearningCategoriesV2,
  LearningCategoriesV3,
} from './earlierCatalogues';
import LearningCategoriesDetailsParent from './LearningCategoriesDetailsParent';
import LearningCategoriesV3Collection from './LearningCategoriesV3Collection';
import LearningCategoriesV3Parents from './LearningCategoriesV3Parents';
import LearningCategoriesV3ParentsCollection from './LearningCategoriesV3ParentsCollection';

const {
  LEARNINGV2DETAILS,
  LEARNINGV3COLLECTION,
  LEARNINGV3DETAILSPARENT,
  LEARNINGV3PARENTS,
  LEARNINGV3PARENTSCOLLECTION,
  LESSONS,
  LESSONSV3COLLECTION,
} = ROUTES.APP.LEARNING;

const sound = {
  idcategory_store: 1,
  name: 'Sound',
  lessons_complete: 3,
  lessons_available: 9,
  lessons_quizz_available: 8,
  products_available: 12,
};
const garden = { idcategory_store: 2, name: 'Garden', lessons_complete: 4 };
const group = { idcategory_store: 5, name: 'At home', categories: [1] };
const catalogue = {
  categories_products: [sound, garden],
  categories_skills: [{ idcategory_store: 3, name: 'Selling' }],
  products: [{ idcategory_store: 6, name: 'Light' }],
  products_parents: [group],
  brands: [{ idcategory_store: 4, idbrand: 4, name: 'Aurevia' }],
};
const answer = { '/Categories/categories': { response: catalogue } };

beforeEach(() => cleanDatabase());

const press = (name: RegExp | string, role = 'button') =>
  userEvent.press(screen.getByRole(role, { name }));

it('shows the sections of the catalogue, each card with its counts and progress', async () => {
  const { opened } = await renderScreen(
    LEARNINGV3COLLECTION,
    LearningCategoriesV3Collection,
    answer,
  );
  expect(await screen.findByText('Sound')).toBeOnTheScreen();
  expect(screen.getByText('8 lessons - 12 products')).toBeOnTheScreen();
  // Garden has no lessons, so it shows no percentage.
  expect(screen.getAllByLabelText(/%$/)).toEqual([screen.getByLabelText('38 %')]);

  await press('Brands', 'tab');
  expect(screen.queryByText('Sound')).toBeNull();
  await press(/Aurevia/);
  expect(opened()).toMatchObject({ name: LESSONSV3COLLECTION, params: { section: 'brands' } });
});

it('opens the section that a link names, but only once', async () => {
  await renderScreen(LEARNINGV3COLLECTION, LearningCategoriesV3Collection, answer);
  await screen.findByText('Sound');
  await act(async () => go(LEARNINGV3COLLECTION, { cat: 'skills' }));
  expect(screen.getByText('Selling')).toBeOnTheScreen();
  await press('Products', 'tab');
  await act(async () => go(LEARNINGV3COLLECTION));
  expect(screen.getByText('Sound')).toBeOnTheScreen();
});

it('opens a group of categories', async () => {
  const { opened } = await renderScreen(LEARNINGV3PARENTS, LearningCategoriesV3Parents, answer);
  await screen.findByText('At home');
  await press(/At home/);
  expect(opened()).toMatchObject({ name: LEARNINGV3DETAILSPARENT, params: { item: group } });
});

it('shows the categories of a group, even if the server sends their ids as strings', async () => {
  const params = { item: { ...group, categories: ['1'] } as never };
  const { store } = await renderScreen(
    { name: LEARNINGV3DETAILSPARENT, params },
    LearningCategoriesDetailsParent,
    answer,
  );
  expect(await screen.findByText('Sound')).toBeOnTheScreen();
  expect(screen.queryByText('Garden')).toBeNull();
  // Home opens this page too: it must mark the news as seen.
  expect(store.getState().auth.data.removeNewsNotifs).toBe(true);
});

it.each([
  [LearningCategories, 'Light', LESSONS],
  [LearningCategoriesV2, 'At home', LEARNINGV2DETAILS],
  [LearningCategoriesV3, 'Light', LESSONSV3COLLECTION],
  [LearningCategoriesV3ParentsCollection, 'At home', LEARNINGV2DETAILS],
])('also has the earlier version %p', async (Face, name, route) => {
  const { opened } = await renderScreen(LEARNINGV3PARENTSCOLLECTION, Face, answer);
  await screen.findByText(name);
  await press(new RegExp(name));
  expect(opened()?.name).toBe(route);
});

it('shows the stored catalogue if the request fails, or an error if there is none', async () => {
  const answers: Record<string, unknown> = { '/Categories/categories': refusal('No') };
  await renderScreen(LEARNINGV3COLLECTION, LearningCategoriesV3Collection, answers);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  await act(async () => createCategories(catalogue as never));
  expect(await screen.findByText('Sound')).toBeOnTheScreen();
  expect(retry).not.toBeOnTheScreen();
});

it.each([
  ['on each visit', LEARNINGV3COLLECTION, LearningCategoriesV3Collection, 'Sound', 2],
  ['once if it starts with groups', LEARNINGV3PARENTS, LearningCategoriesV3Parents, 'At home', 1],
] as const)('is requested %s', async (_, route, Face, name, times) => {
  const { requests } = await renderScreen(route, Face, answer);
  await screen.findByText(name);
  await press(new RegExp(name));
  await act(async () => back());
  const asked = requests.filter((request) => request.route === '/Categories/categories');
  expect(asked).toHaveLength(times);
});

it('is only saved again if it has changed or is missing on the device', async () => {
  const answers = { ...answer };
  const { store } = await renderScreen(LEARNINGV3PARENTS, LearningCategoriesV3Parents, answers);
  await screen.findByText('At home');
  const written = jest.fn();
  const stop = database.watch('categories', written);
  const ask = () => act(async () => void (await store.dispatch(actions.products.getCategories())));
  await ask();
  expect(written).not.toHaveBeenCalled();
  answers['/Categories/categories'] = { response: { ...catalogue, brands: [] } };
  await ask();
  expect(written).toHaveBeenCalledTimes(1);
  await act(async () => cleanDatabase());
  await ask();
  expect(written).toHaveBeenCalledTimes(3);
  stop();
});
