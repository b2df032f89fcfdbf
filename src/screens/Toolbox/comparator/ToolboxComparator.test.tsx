/*
 * Plays the choice of two products through the rendered screen, with products stored on the device
 * and a faked server for search and comparison. The products are stored before the screen is
 * rendered. The cases run from a comparison that is refused once, over a lost connection and a
 * leftover search text, to an answer that arrives after the pair has changed.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { createProduct3 } from '@/database/dbOperation';
import type { RawLaunchProduct } from '@/records/product';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import ToolboxComparator from './ToolboxComparator';

const { COMPARATORV2, COMPARATOR_DETAILS } = ROUTES.APP.TOOLBOX;

/**
 * Fills in just the fields needed here, and the cast hides the rest. The third argument is the
 * kind: products can be paired if it is equal and above 1.
 */
const product = (idproduct: number, name: string, idproduct_template: number) =>
  ({ idproduct, name, idproduct_template }) as RawLaunchProduct;

const calm = product(1, 'Calm', 5);
const run = product(2, 'Run', 5);

const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));

test('two products of one kind can be chosen and compared, even after an error', async () => {
  await createProduct3([calm, run, product(3, 'Hob', 6)]);
  // One answer for each comparison, taken from the front: first a refusal, then a table. A third
  // request would get undefined.
  const answers = [refusal('Not now'), () => ({ response: [{ idproduct: 1 }] })];
  const { requests, opened } = await renderScreen(COMPARATORV2, ToolboxComparator, {
    '/Products/search': {
      response: [calm, run, product(4, 'Calm card', 1)],
      metadata: { total: 3 },
    },
    '/Products/getListV2': () => answers.shift()?.(),
  });
  // The label fits the field of either slot, so it is looked up again each time. There is one
  // match at most, as the second slot is hidden until the first is filled.
  const field = () => screen.getByLabelText(/Enter a model/);
  await userEvent.type(field(), 'ca');
  expect(screen.getByText('Type at least 3 letters')).toBeOnTheScreen();
  // The first product needs three letters, so "ca" must not reach the server.
  expect(requests).toEqual([]);
  // Typing appends to the text in the field, so the query is now "cal".
  await userEvent.type(field(), 'l');
  // The card isn't comparable with anything.
  expect(screen.queryByText('Calm card')).toBeNull();
  await press('Calm');

  // Run shares kind 5 with Calm, while Hob is of kind 6. Calm is not offered again, since it
  // already fills the other slot.
  expect(await screen.findByText('Run')).toBeOnTheScreen();
  expect(screen.queryByText('Hob')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Calm' })).toBeNull();
  await press('Run');
  await press('Compare these products');
  expect(screen.getByText('Unable to compare these products')).toBeOnTheScreen();

  // Emptying the slot goes through the screen's `change`, which also resets the failed comparison.
  await press('Edit: Product #2');
  await press('Run');
  await press('Compare these products');
  expect(requests.at(-1)?.body).toMatchObject({ idproducts: [1, 2], comparator: 'yes' });
  // The answer lacks product 2, yet the details open with both chosen products and whatever was
  // returned.
  expect(opened()).toMatchObject({
    name: COMPARATOR_DETAILS,
    params: { selectedProducts: [{ name: 'Calm' }, { name: 'Run' }], compared: [{ idproduct: 1 }] },
  });
});

test('without a connection both products come from the device', async () => {
  await createProduct3([calm, run]);
  await renderScreen(COMPARATORV2, ToolboxComparator, {
    '/Products/search': () => Promise.reject(new Error('The connection is gone')),
  });
  await userEvent.type(screen.getByLabelText(/Enter a model/), 'cal');
  // The search request is rejected, so this row can only come from the stored products.
  await userEvent.press(await screen.findByRole('button', { name: 'Calm' }));
  expect(await screen.findByText('Run')).toBeOnTheScreen();
});

test('the search text for one product does not appear in the other field', async () => {
  await createProduct3([calm, run]);
  await renderScreen(COMPARATORV2, ToolboxComparator, {
    '/Products/search': { response: [calm], metadata: { total: 1 } },
  });
  const field = () => screen.getByLabelText(/Enter a model/);
  await userEvent.type(field(), 'cal');
  await press('Calm');
  await userEvent.type(field(), 'r');
  await press('Edit: Product #1');
  // Both slots share one query. The "r" was typed for the second product and must be gone when the
  // first slot opens again.
  expect(field()).toHaveDisplayValue('');
});

test.each([
  ['table', () => ({ response: [{ idproduct: 1 }, { idproduct: 2 }] })],
  ['refusal', refusal('No')],
])('a late %s does not affect the next pair', async (_, answer) => {
  await createProduct3([calm, run, product(3, 'Bass', 5)]);
  // Holds the comparison's answer back until `resolve` is called, after the second product has
  // been replaced.
  const { promise, resolve } = Promise.withResolvers<void>();
  const { opened } = await renderScreen(COMPARATORV2, ToolboxComparator, {
    '/Products/search': { response: [calm], metadata: { total: 1 } },
    '/Products/getListV2': () => promise.then(answer),
  });
  await userEvent.type(screen.getByLabelText(/Enter a model/), 'cal');
  await press('Calm');
  await press('Run');
  await press('Compare these products');
  await press('Edit: Product #2');
  await press('Bass');
  // The old request is still pending here, but it belongs to the previous pair, so the button must
  // not look busy.
  expect(screen.getByRole('button', { name: 'Compare these products' })).not.toBeBusy();
  // Released inside `act`, so that the effects of the late answer are processed before the checks.
  await act(async () => resolve());
  expect(opened()?.name).toBe(COMPARATORV2);
  expect(screen.queryByText('Unable to compare these products')).toBeNull();
});
