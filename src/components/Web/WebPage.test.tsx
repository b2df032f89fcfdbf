import { screen } from '@testing-library/react-native';
import { renderWithStore } from '@/testing/renderWithStore';
import { WebFrame } from './WebFrame';
import { WebPage } from './WebPage';

jest.mock('./WebFrame', () => ({ WebFrame: jest.fn(() => null) }));

it.each([
  ['shop.example/news', 'https://shop.example/news'],
  ['http://shop.example', 'http://shop.example'],
])('shows the page of %s', async (address, whole) => {
  await renderWithStore(<WebPage label="News" content={{ address }} />);
  expect(jest.mocked(WebFrame).mock.lastCall?.[0].content).toEqual({ address: whole });
});

it.each(['javascript:alert(1)', 'no address'])('refuses to load %s', async (address) => {
  await renderWithStore(<WebPage label="News" content={{ address }} />);
  expect(screen.getByText("This isn't available any more")).toBeOnTheScreen();
});
