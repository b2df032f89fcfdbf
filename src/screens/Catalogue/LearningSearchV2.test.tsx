import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { createCategories } from '@/database/dbOperation';
import { back } from '@/navigation/navigate';
import type { RawProduct } from '@/records/product';
import type { Body } from '@/services/wire';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import LearningSearchV2 from './LearningSearchV2';

const { SEARCHV2, DETAILS } = ROUTES.APP.LEARNING;

const product = (idproduct: number, name: string): Partial<RawProduct> => ({
  idproduct,
  name,
  idlesson: [idproduct * 10],
});

/** The server answers only when the test calls `answer`. */
async function setUp() {
  const waiting = new Map<string, (names: string[]) => void>();
  const search = ({ search: word }: Body) =>
    new Promise((answer, fail) => {
      waiting.set(String(word), (names) => {
        if (!names.length) fail(new Error('No connection'));
        const response = names.map((name, index) => product(index + 1, name));
        answer({ response, metadata: { total: names.length, limit: 20, offset: 0 } });
      });
    });
  const page = await renderScreen(SEARCHV2, LearningSearchV2, { '/Products/search': search });
  const answer = (word: string, ...names: string[]) => act(async () => waiting.get(word)?.(names));
  const type = (text: string) => userEvent.type(screen.getByLabelText(/Look for/), text);
  return { ...page, answer, type };
}

it('shows the results of the current query, even if an older answer arrives last', async () => {
  const { answer, type } = await setUp();
  expect(screen.getByText('Start searching for a product')).toBeOnTheScreen();
  await type('tv');
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  await answer('tv', 'Vista');
  await answer('t', 'Vista', 'Toaster');
  expect(screen.getByText('Vista')).toBeOnTheScreen();
  expect(screen.queryByText('Toaster')).toBeNull();

  await type('x');
  expect(screen.queryByText('Vista')).toBeNull();
  await userEvent.clear(screen.getByLabelText(/Look for/));
  await answer('tvx', 'Vista');
  expect(screen.getByText('Start searching for a product')).toBeOnTheScreen();
});

it('says that nothing was found, even if the server sends no total', async () => {
  await renderScreen(SEARCHV2, LearningSearchV2, { '/Products/search': { response: [] } });
  await userEvent.type(screen.getByLabelText(/Look for/), 'x');
  expect(await screen.findByText('No product matches for your search')).toBeOnTheScreen();
});

it('reports that the next page failed, and retries it', async () => {
  const metadata = { total: 2, limit: 1, offset: 0 };
  const pages = [
    () => ({ response: [product(1, 'Vista 43')], metadata }),
    refusal('No'),
    () => ({ response: [product(2, 'Vista 55')], metadata }),
  ];
  await renderScreen(SEARCHV2, LearningSearchV2, { '/Products/search': () => pages.shift()?.() });
  await userEvent.type(screen.getByLabelText(/Look for/), 'v');
  let list = await screen.findByText('Vista 43');
  while (list.parent && list.type !== 'RCTScrollView') list = list.parent;
  await fireEvent.scroll(list, {
    nativeEvent: {
      contentOffset: { x: 0, y: 900 },
      contentSize: { height: 1000, width: 300 },
      layoutMeasurement: { height: 100, width: 300 },
    },
  });
  await userEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Vista 55')).toBeOnTheScreen();
  expect(screen.getByText('Vista 43')).toBeOnTheScreen();
});

it('opens the tapped product, and refreshes the results on return', async () => {
  const { answer, type, opened } = await setUp();
  await type('v');
  await answer('v', 'Vista');
  await userEvent.press(screen.getByRole('button', { name: /Vista/ }));
  expect(opened()).toMatchObject({ name: DETAILS, params: { idproduct: 1, idlesson: 10 } });
  await act(async () => back());
  expect(screen.getByText('Vista')).toBeOnTheScreen();
  await answer('v', 'Vista', 'Video lamp');
  expect(screen.getByText('Video lamp')).toBeOnTheScreen();
});

it('searches the stored catalogue without a connection, and offers a retry', async () => {
  const stored = { idproduct: 7, name: 'Vista mini', brand: '', lessons: [] };
  await createCategories({ products: [{ products: [stored] }] } as never);
  const { answer, type } = await setUp();
  await type('v');
  await answer('v');
  expect(await screen.findByText('Vista mini')).toBeOnTheScreen();
  await type('x');
  await answer('vx');
  await userEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await answer('vx', 'Vx 200');
  expect(screen.getByText('Vx 200')).toBeOnTheScreen();
});
