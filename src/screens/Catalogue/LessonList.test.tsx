/*
 * Renders the lesson list on a small made-up catalogue and checks its tabs, brand chips, promotion
 * label, navigation and empty text. setUp mounts the list and then dispatches a launch whose
 * answer carries the medals and promotions, so the tests that use it begin with lesson 12 done. To
 * change progress, a test calls win again, which swaps the answer and dispatches another launch.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { back, go } from '@/navigation/navigate';
import type { RawCatalogueCategory, RawCatalogueItem, RawCollection } from '@/records/catalogue';
import type { RawLessonMedal } from '@/records/medal';
import { actions } from '@/state/domains';
import { renderScreen } from '@/testing/renderScreen';
import LearningLessonsV3Collection from './LearningLessonsV3Collection';
import { LessonList } from './LessonList';

const { LESSONSV3COLLECTION, DETAILS, DETAILSCOLLECTION } = ROUTES.APP.LEARNING;

/**
 * A brand outside the small table gives a null idbrand, and leaving out the lesson ids gives an
 * empty list. So kettle has lesson 13 but no brand id, and cable has brand 2 but no lesson.
 */
function item(idproduct: number, name: string, brand: string, ...lessons: number[]) {
  const idbrand = { Aurevia: 1, Pixaro: 2 }[brand] ?? null;
  const entry = { idproduct, name, brand, idbrand, picture: '', rating: null };
  return { ...entry, lessons: lessons.map((idlesson) => ({ idlesson })) } as RawCatalogueItem;
}

const lamp = item(1, 'Lamp', 'Aurevia', 11);
const radio = item(2, 'Radio', 'Pixaro', 12);
const kettle = item(3, 'Kettle', '', 13);
const cable = item(4, 'Cable', 'Pixaro');
const evening = { idcollection: 7, title: 'Evening', lesson: { idlesson: 21 } } as RawCollection;

const category = {
  name: 'Home',
  blocks: [
    { code: 'collections', data: [evening] },
    { code: 'products', data: { products_lessons: [lamp, radio, kettle], products: [cable] } },
  ],
} as RawCatalogueCategory;

async function setUp(productsList: Partial<RawCatalogueCategory> = category) {
  const launch = (lessons: RawLessonMedal[]) => ({
    member_key_points: {},
    response: {
      timestamp: 1,
      member: { lessons },
      settings: { enseigne_brand_switch: 'yes' },
      promo: [
        {
          products_groups: [
            {
              products: [
                { idproduct: 1, product_label: '-5 %', end_date: '2020-12-31' },
                { idproduct: 1, product_label: '-10 %', start_date: '2999-12-31' },
                { idproduct: 2, product_label: '-15 %' },
                { idproduct: 2, product_label: '-20 %' },
              ],
            },
          ],
        },
      ],
    },
  });
  // Handed to renderScreen while still empty. win later writes into this same object, so it must
  // be changed in place and not replaced.
  const answers: Record<string, unknown> = {};
  const list = await renderScreen(
    LESSONSV3COLLECTION,
    () => <LessonList title="Home" productsList={productsList as RawCatalogueCategory} />,
    answers,
  );
  // The answer holds only the lessons passed here, so a test that wants lesson 12 to stay done has
  // to pass it again.
  const win = (...lessons: RawLessonMedal[]) => {
    answers['/Home/launchV2'] = launch(lessons);
    return act(async () => void (await list.store.dispatch(actions.auth.launch())));
  };
  await win({ idlesson: 12, medal: 'GOLD' });
  const press = (name: string | RegExp, role = 'button') =>
    userEvent.press(screen.getByRole(role, { name }));
  return { ...list, win, press };
}

const names = ['Lamp', 'Radio', 'Kettle', 'Cable', 'Evening'];
/**
 * Joins the names in the order of the array above, not in screen order, so the expectations prove
 * what is shown but not where. A name shown twice would make queryByText throw.
 */
const shown = () => names.filter((name) => screen.queryByText(name)).join(' ');

it('separates lessons to do from lessons done, and updates with new medals', async () => {
  const { win, press } = await setUp();
  expect(shown()).toBe('Lamp Radio Kettle Cable Evening');
  // The first promotion that is valid today.
  expect(screen.getAllByText(/^-\d+ %$/)).toEqual([screen.getByText('-15 %')]);

  // Lessons 11 and 13 are left to do. Cable has no lesson, so it is counted neither here nor as
  // done.
  await press('Lessons to do (2)', 'tab');
  expect(shown()).toBe('Lamp Kettle');
  // A medal of 'NONE' still marks lesson 11 as done, which leaves only kettle to do.
  await win({ idlesson: 12, medal: 'GOLD' }, { idlesson: 11, medal: 'NONE' });
  expect(shown()).toBe('Kettle');
  // An entry without a medal counts as done too.
  await win({ idlesson: 12, medal: 'GOLD' }, { idlesson: 11 } as RawLessonMedal);
  expect(shown()).toBe('Kettle');
  await press('Lessons already done (2)', 'tab');
  expect(shown()).toBe('Lamp Radio');
});

it('filters by brand, but keeps products without one', async () => {
  const { press } = await setUp();
  await press('Aurevia', 'checkbox');
  // Kettle has no brand id and passes the brand filter. The collection goes away as soon as a
  // brand is chosen.
  expect(shown()).toBe('Lamp Kettle');
  await press('Pixaro', 'checkbox');
  await press('Aurevia', 'checkbox');
  expect(shown()).toBe('Radio Kettle Cable');
  await press('Pixaro', 'checkbox');
  // Taking away the last chosen brand lifts the filter, which also brings the collection back.
  expect(shown()).toBe('Lamp Radio Kettle Cable Evening');
});

it('clears the filters when another category opens in its place', async () => {
  const params = { productsList: category, title: 'Home' };
  await renderScreen({ name: LESSONSV3COLLECTION, params }, LearningLessonsV3Collection);
  // This test dispatches no launch, so the lessons 11, 12 and 13 are all still to do.
  await userEvent.press(screen.getByRole('tab', { name: 'Lessons to do (3)' }));
  const garden = { products: [cable] } as RawCatalogueCategory;
  await act(async () => go(LESSONSV3COLLECTION, { productsList: garden, title: 'Garden' }));
  // Cable has no lesson, so it would be hidden here if the to-do tab were still chosen.
  expect(shown()).toBe('Cable');
});

it('lists and filters products whose name or brand is a number, or missing', async () => {
  const [drill, gift] = [item(5, 'Drill', 'Aurevia', 15), item(6, 'Gift', 'Pixaro', 16)];
  // Only the label becomes a number: idbrand stays 1, so the chip reads 4711 but filters by 1.
  Object.assign(drill, { name: 501, brand: 4711 });
  Object.assign(gift, { name: null });
  const { press } = await setUp({ products: [drill, gift] });
  expect(screen.getByText('501')).toBeOnTheScreen();
  await press('Pixaro', 'checkbox');
  expect(screen.queryByText('501')).toBeNull();
  await press('4711', 'checkbox');
  expect(screen.getByText('501')).toBeOnTheScreen();
});

it('opens the tapped product or collection with the data of its card', async () => {
  const { press, opened } = await setUp();
  await press(/Lamp/);
  expect(opened()).toMatchObject({
    name: DETAILS,
    params: { idproduct: 1, idlesson: 11, product: lamp },
  });
  // The details are open at this point, so the test goes back to the list before it taps the
  // collection.
  await act(async () => back());
  await press(/Evening/);
  expect(opened()).toMatchObject({ name: DETAILSCOLLECTION, params: { dataCollection: evening } });
});

it.each([
  ['nothing at all', {}, 'No lessons in this category'],
  ['an empty list of blocks', { blocks: [] }, 'No lessons in this category'],
])('says so when a category holds %s', async (_, empty, text) => {
  await setUp(empty);
  expect(screen.getByText(text)).toBeOnTheScreen();
  // The tabs are drawn only if the category holds at least one product.
  expect(screen.queryByRole('tab')).toBeNull();
});
