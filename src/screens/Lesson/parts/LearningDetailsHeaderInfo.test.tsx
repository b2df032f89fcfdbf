import { act, screen, userEvent } from '@testing-library/react-native';
import type { RawStock } from '@/records/product';
import { productDetailGenerator } from '@/records/productPage';
import { actions } from '@/state/domains';
import { renderWithStore } from '@/testing/renderWithStore';
import { LearningDetailsHeaderInfo } from './LearningDetailsHeaderInfo';

const shop = (label: string, stock: number, restocking: RawStock['restocking']) => ({
  label,
  stock,
  restocking,
});

async function drawInfo(raw: object) {
  const product = productDetailGenerator({
    product: { idproduct: 1, name: 'Vista 55', stock_info: 'yes', ...raw } as never,
    brand: 'Aurevia',
    description: null,
  });
  const settings = { learning_stock_switch: 'yes', learning_price_astrisk: 'yes' };
  const launch = { member_key_points: {}, response: { timestamp: 1, member: {}, settings } };
  const onStock = jest.fn();
  const { store } = await renderWithStore(
    <LearningDetailsHeaderInfo
      name={product.name}
      brand={product.brand.name}
      product={product}
      medal={undefined}
      promotion={undefined}
      onPromotion={() => {}}
      onStock={onStock}
    />,
    { '/Home/launchV2': launch },
  );
  await act(async () => void (await store.dispatch(actions.auth.launch())));
  return { onStock };
}

it.each([
  [199.99, 20, '199.99 (VAT 20%)*'],
  ['199,99 €', null, '199,99 € *'],
])('writes the price %s with a tax of %s as "%s"', async (price, vat_rate, text) => {
  const missing = { price: null, vat_rate: 20 };
  await drawInfo({ prices: [missing, { price, vat_rate }] });
  expect(screen.getByText(text)).toBeOnTheScreen();
});

it.each([
  [3, 'no', 'In stock'],
  [0, 'yes', 'Restocking soon'],
  [0, 'no', 'Out of stock'],
] as const)('stock %d with restocking "%s" shows "%s"', async (stock_sum, to_come, text) => {
  await drawInfo({ stock_sum, stocks: [shop('Lyon', stock_sum, to_come)] });
  expect(screen.getByRole('button', { name: text })).toBeOnTheScreen();
});

it('lists the shops with their stock, and reports that the member looked', async () => {
  const unheard = shop('Metz', 0, null as never);
  const stocks = [shop('Lyon', 2, 'unknown'), shop('Nice', 0, 'unknown'), unheard];
  const { onStock } = await drawInfo({ stock_sum: 2, stocks });
  const badge = screen.getByRole('button', { name: 'In stock' });
  await userEvent.press(badge);
  expect(screen.getByText('Lyon')).toBeOnTheScreen();
  expect(screen.getAllByText(/restocking/i)).toHaveLength(1);
  await userEvent.press(badge);
  expect(screen.queryByText('Lyon')).toBeNull();
  expect(onStock).toHaveBeenCalledTimes(1);
});
