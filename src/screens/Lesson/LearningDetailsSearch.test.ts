import { screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { createProducts } from '@/database/dbOperation';
import { renderScreen } from '@/testing/renderScreen';
import LearningDetailsSearch, { search } from './LearningDetailsSearch';

const feature = (id: number, name: string, content: unknown) => ({
  id,
  name,
  content: content as string,
});
const sheet = [
  { id: 1, title: 'Écran', features: [feature(1, 'Écran', 'OLED'), feature(2, 'Dalle', 'écran')] },
  { id: 2, title: 'Son', features: [feature(3, 'Poids', 12), feature(4, '', 'Deux voix')] },
];

it.each([
  ['ECRAN', [1, 2]],
  ['é', [1, 2, 4]],
  ['écran ', [1, 2]],
  [' ', [4]],
  ['  ', []],
  ['12', []],
  ['', []],
])('finds the features whose name or value contains "%s"', (query, ids) => {
  expect(search(sheet, query).map(({ id }) => id)).toEqual(ids);
});

it('shows a value that the server sends as a number', async () => {
  const features = [{ idfeature: 1, feature: 'Width', value: 55 }];
  const datasheet = [{ idgroup: 1, group: 'Size', features }];
  await createProducts([{ idproduct: 1, product: { idproduct: 1 }, datasheet } as never]);
  const about = { name: ROUTES.APP.LEARNING.DETAILS_SEARCH, params: { idproduct: 1 } };
  await renderScreen(about, LearningDetailsSearch);
  await userEvent.type(screen.getByLabelText('Search for a characteristic ...'), 'wid');
  expect(await screen.findByText('55')).toBeOnTheScreen();
});
