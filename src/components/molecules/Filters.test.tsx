import { screen } from '@testing-library/react-native';
import { renderWithStore } from '@/testing/renderWithStore';
import { Filters } from './Filters';

it('keeps the active tab visible if its colour is that of the page', async () => {
  await renderWithStore(
    <Filters
      categories={[{ key: 'products', api: true }]}
      category="products"
      setCategory={() => {}}
      source=""
      colors={{ active: '#FFFFFF', inactive: '#6D6D6D' }}
    />,
  );
  expect(screen.getByText('products')).toHaveStyle({ color: '#000000' });
});
