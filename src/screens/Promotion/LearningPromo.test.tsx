import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import type { ParamsOf } from '@/navigation/params';
import type { RawPromo, RawPromoProduct } from '@/records/promo';
import { actions } from '@/state/domains';
import { renderScreen } from '@/testing/renderScreen';
import LearningPromo from './LearningPromo';

const { PROMO, PROMO_QRCode } = ROUTES.APP.LEARNING;

const lamp: Partial<RawPromoProduct> = { idproduct: 1, title: 'Lamp' };

async function show(...products: Partial<RawPromoProduct>[]) {
  return open({ idproduct: 1 }, products);
}

async function open(params: ParamsOf<typeof PROMO>, products: Partial<RawPromoProduct>[]) {
  const promo = products.map((product) => ({ products_groups: [{ products: [product] }] }));
  const drawn = await renderScreen({ name: PROMO, params }, LearningPromo, {
    '/Home/launchV2': {
      member_key_points: {},
      response: { timestamp: 1, member: {}, promo: promo as RawPromo[] },
    },
  });
  await act(async () => void (await drawn.store.dispatch(actions.auth.launch())));
  return drawn;
}

it('shows the last offer on the product, with its prices and its code', async () => {
  const form = 'shop.example/form.pdf';
  const { opened } = await show(
    { ...lamp, price_new: '9 €' },
    { ...lamp, price_new: '7 €', price_old: '10 €', file_odr: form, file_odr_label: 'The form' },
    { idproduct: 2, title: 'Radio' },
  );
  expect(screen.getByText('7 €')).toBeOnTheScreen();
  expect(screen.getByText('10 €')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: /QR code: The form/ }));
  expect(opened()).toMatchObject({
    name: PROMO_QRCode,
    params: { isPDF: true, promo: { file_odr: `https://${form}` } },
  });
});

it('shows the very offer that was tapped', async () => {
  const [first, last] = [8, 9].map((id) => ({
    ...lamp,
    idpromo_product: id,
    price_new: `${id} €`,
  }));
  await open({ idproduct: 1, idPromo: 8 }, [first as RawPromoProduct, last as RawPromoProduct]);
  expect(screen.getByText('8 €')).toBeOnTheScreen();
});

it('leaves out missing values, and links that would run a script', async () => {
  // A missing price may come as the number 0.
  const prices = { odr: 'Keep the bill', price_new: 0 as unknown as string, price_old: '10 €' };
  await show({ ...lamp, ...prices, url_odr: 'javascript:alert(1)', url_odr_label: 'Page' });
  expect(screen.getByRole('heading', { name: 'Lamp' })).toBeOnTheScreen();
  expect(screen.queryByText(/^0$|10 €|Page|^from /)).toBeNull();
});

it.each([
  ['over', '2020-01-31', true],
  ['not over yet', '2999-12-31 12:00:00', false],
  ['without an end', null, false],
])('says whether an offer has ended: %s', async (_case, end_date, isOver) => {
  await show({ ...lamp, start_date: '2020-01-01', end_date });
  expect(screen.queryAllByText("This isn't available any more")).toHaveLength(isOver ? 1 : 0);
});

it('says that the product has no offer', async () => {
  await show({ idproduct: 2, title: 'Radio' });
  expect(screen.getByText('No promo at this time')).toBeOnTheScreen();
  expect(screen.queryByText(/^from /)).toBeNull();
});
