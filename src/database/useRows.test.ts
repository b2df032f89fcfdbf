import { act, renderHook } from '@testing-library/react-native';
import type { RawLaunchProduct } from '@/records/product';
import { database } from './database';
import { createProduct3 } from './dbOperation';
import { useRows } from './useRows';

const product = (idproduct: number) => ({ idproduct }) as RawLaunchProduct;

const draw = jest.fn();
function useProducts() {
  const products = useRows('product');
  draw(products.isLoading ? 'loading' : products.rows.map((row) => row.idproduct));
}

it('follows its table, and re-renders only after real changes', async () => {
  await createProduct3([product(1)]);
  const read = jest.spyOn(database, 'read');
  const first = await renderHook(useProducts);
  const second = await renderHook(useProducts);
  await act(() => database.ready());
  await act(() => createProduct3([product(1)]));
  await act(() => createProduct3([product(1), product(2)]));
  await act(() => database.ready());
  const [loading, one, two] = ['loading', [1], [1, 2]];
  expect(draw.mock.calls.flat().filter((drawn) => drawn !== loading)).toEqual([one, one, two, two]);
  expect(read).toHaveBeenCalledTimes(2);

  await first.unmount();
  await second.unmount();
  await createProduct3([], { isWholeList: true });
  draw.mockClear();
  await renderHook(useProducts);
  await act(() => database.ready());
  expect(draw.mock.calls.flat()).toEqual([loading, []]);
});
