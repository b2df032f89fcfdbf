import { screen } from '@testing-library/react-native';
import { renderWithStore } from '@/testing/renderWithStore';
import { ViewCount } from './ViewCount';

it.each([
  [undefined, 'first !'],
  [0, 'first !'],
  [999_999, '999999 view(s)'],
  [1_499_999, '1 M view(s)'],
  [1_500_000, '2 M view(s)'],
])('writes %s views as "%s"', async (views, text) => {
  await renderWithStore(<ViewCount views={views} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
