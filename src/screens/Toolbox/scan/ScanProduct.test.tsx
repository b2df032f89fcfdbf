/*
 * Tests the scan page from the outside, with a fake server answering the product search. One group
 * of cases goes through the ways a search can fail and then repeats it with a known code, to show
 * that the page recovers. The last test covers the local database, whose product must appear while
 * the server is still silent.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { createProduct3 } from '@/database/dbOperation';
import type { RawLaunchProduct } from '@/records/product';
import { RequestFailure } from '@/services/failure';
import type { Body } from '@/services/wire';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import ScanProduct from './ScanProduct';

const { SCANPRODUCT } = ROUTES.APP.COMMON;

// Draws no camera, so the codes in these tests come in through the text field.
jest.mock('@/components/Scan/BarcodeCamera', () => ({ BarcodeCamera: () => null }));

const lamp = { idproduct: 7, ean: '4006381333931', name: 'Lamp', idlesson: [70] };

/** Opens the page and looks up a typed code. `type` enters another one. */
async function lookUp(answer: (body: Body) => unknown, code = '1234567890128') {
  const drawn = await renderScreen(SCANPRODUCT, ScanProduct, { '/Products/getListV2': answer });
  const type = (text: string) => userEvent.type(screen.getByLabelText('EAN'), text);
  await type(code);
  await userEvent.press(screen.getByRole('button', { name: 'Search' }));
  return { ...drawn, type };
}

/**
 * Throws when the server is asked, in place of an answer.
 */
const offline = () => {
  throw new RequestFailure({ code: 'NETWORK', status: 0, message: 'No connection' } as never);
};

// An empty list and a null one must read the same to the member: the product is unknown, not a
// fault.
test.each([
  ['is unknown', () => ({ response: [] }), 'Sorry, this product is not in our catalogue'],
  ['gets no list', () => ({ response: null }), 'Sorry, this product is not in our catalogue'],
  ['is refused', refusal('Not for you'), 'Oops, something went wrong'],
  ['is looked up offline', offline, 'Please check your internet connection'],
])('a code that %s shows an error, and the next one can be looked up', async (_, ending, words) => {
  const found = { response: [{ idproduct: 7, product: lamp }] };
  // The code is sent as a list of one. String(['4006381333931']) gives the bare digits, so the
  // comparison holds.
  const answer = ({ ean }: Body) => (String(ean) === lamp.ean ? found : ending());
  const { type, opened } = await lookUp(answer);
  expect(await screen.findByText(words)).toBeOnTheScreen();

  // Also empties the field; otherwise the lamp's digits would be added to the first code.
  await userEvent.press(screen.getByRole('button', { name: 'Scan again' }));
  expect(screen.queryByText(words)).toBeNull();
  await type(lamp.ean);
  await userEvent.press(screen.getByRole('button', { name: 'Search' }));
  await userEvent.press(await screen.findByRole('button', { name: 'Lamp' }));
  // The lesson is the first one of the product, here 70.
  expect(opened()).toMatchObject({ params: { idproduct: 7, idlesson: 70 } });
});

test('a stored product appears before the server answers, even for a code with spaces', async () => {
  // The server sends some strings of digits as numbers.
  await createProduct3([{ ...lamp, ean: Number(lamp.ean) } as unknown as RawLaunchProduct]);
  // The promise never settles, so the lamp can only have come from the database. The typed spaces
  // must be gone from the code that is sent.
  const { requests } = await lookUp(() => new Promise(() => {}), ' 4 006381 333931');
  expect(await screen.findByText('Lamp')).toBeOnTheScreen();
  expect(requests.at(-1)?.body).toMatchObject({ ean: [lamp.ean] });
});
