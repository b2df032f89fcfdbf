import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { createProduct3 } from '@/database/dbOperation';
import { back } from '@/navigation/navigate';
import type { RawLaunchProduct } from '@/records/product';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import HomeSelectionProducts from './HomeSelectionProducts';

const product = (idproduct: number, name: string, idlesson: number[]) => ({
  idproduct,
  product: { idproduct, name, idlesson },
});

const launch = (...ids: number[]) => ({
  member_key_points: { notification: [] },
  response: { member: { todo: { lessons: ids.map((idlesson) => ({ idlesson })) } } },
});

async function setUp(pinned: boolean, idproducts = [1, 2]) {
  const answers: Record<string, unknown> = {
    '/Products/getListV2': {
      response: [product(1, 'Lamp', [11, 12]), product(2, 'Radio', [21])],
    },
    '/Home/launchV2': launch(12, 21),
  };
  const selection = { title: 'Chosen', pinned, data: { idproducts } };
  const route = { name: ROUTES.APP.HOME.SELECTION_PRODUCTS, params: { selection } };
  const drawn = await renderScreen(route, HomeSelectionProducts, answers);
  await act(async () => void (await drawn.store.dispatch(actions.auth.launch())));
  return { ...drawn, answers };
}

it('unpins all lessons of a product, and keeps the product if that fails', async () => {
  const { answers, requests, store } = await setUp(true);
  answers['/Home/launchV2'] = launch(11, 12, 21);
  await act(async () => void (await store.dispatch(actions.auth.launch())));
  answers['/LessonsTodos/delete'] = refusal('No');
  const unpin = () => userEvent.press(screen.getByRole('button', { name: /Remove.*Lamp/ }));
  await unpin();
  expect(await screen.findByText('Oops, something went wrong')).toBeOnTheScreen();
  await userEvent.press(screen.getAllByRole('button', { name: 'Close' }).at(-1) as never);
  expect(screen.getByText('Lamp')).toBeOnTheScreen();

  answers['/LessonsTodos/delete'] = { response: {} };
  answers['/Home/launchV2'] = launch(21);
  await unpin();
  expect(screen.queryByText('Lamp')).toBeNull();
  expect(screen.getByText('Radio')).toBeOnTheScreen();
  const sent = requests.filter(({ route }) => route === '/LessonsTodos/delete');
  expect(sent.map(({ body }) => body.idlesson)).toEqual([11, 12, 11, 12]);
});

it("opens the product's pinned lesson", async () => {
  const { opened } = await setUp(true);
  await userEvent.press(screen.getByRole('button', { name: /^Lamp/ }));
  expect(opened()).toMatchObject({ params: { idproduct: 1, idlesson: 12 } });
});

it('still shows its products when the member returns from one of them', async () => {
  const { opened } = await setUp(false);
  await userEvent.press(screen.getByRole('button', { name: /Radio/ }));
  expect(opened()).toMatchObject({ params: { idproduct: 2, idlesson: 21 } });
  await act(async () => back());
  expect(screen.getByText('Lamp')).toBeOnTheScreen();
});

it('keeps the order of the selection, not that of the answer', async () => {
  await setUp(false, [2, 1]);
  const cards = screen.getAllByText(/^(Lamp|Radio)$/);
  expect(cards.map((card) => card.props.children)).toEqual(['Radio', 'Lamp']);
});

it('shows a product only once if two of its lessons are pinned', async () => {
  await setUp(true, [1, 1, 2]);
  expect(screen.getAllByText(/^(Lamp|Radio)$/)).toHaveLength(2);
});

it('sends no request if no pinned lesson has a product', async () => {
  const { requests } = await setUp(true, []);
  expect(screen.getByText('No product in this section')).toBeOnTheScreen();
  expect(requests.map(({ route }) => route)).not.toContain('/Products/getListV2');
});

it('shows the saved products offline, in the order of the selection', async () => {
  const names = ['Lamp', 'Radio', 'Clock'];
  const held = names.map((name, at) => ({ idproduct: at + 1, name, brand: 'Ora' }));
  await createProduct3(held as RawLaunchProduct[]);
  const selection = { title: 'Chosen', data: { idproducts: [2, 1] } };
  const route = { name: ROUTES.APP.HOME.SELECTION_PRODUCTS, params: { selection } };
  await renderScreen(route, HomeSelectionProducts, {
    '/Products/getListV2': () => Promise.reject(new Error('The connection is gone')),
  });
  const cards = await screen.findAllByText(/^(Lamp|Radio|Clock)$/);
  expect(cards.map((card) => card.props.children)).toEqual(['Radio', 'Lamp']);
});
