import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { renderScreen } from '@/testing/renderScreen';
import LearningSearch from './LearningSearch';

it('finds what was typed before the catalogue had arrived', async () => {
  const { promise, resolve } = Promise.withResolvers();
  const answers = { '/Categories/categories': () => promise };
  await renderScreen(ROUTES.APP.LEARNING.SEARCH, LearningSearch, answers);
  await userEvent.type(screen.getByLabelText(/Look for/), 'calm');
  expect(await screen.findByLabelText('Loading')).toBeOnTheScreen();
  const products = [{ idproduct: 7, name: 'Calm 2' }];
  await act(async () => resolve({ response: { products: [{ products }] } }));
  expect(await screen.findByText('Calm 2')).toBeOnTheScreen();
});
