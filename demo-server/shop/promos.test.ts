/** @jest-environment node */
import type { RawPromo } from '../../src/records/promo.ts';
import { device, withServer } from '../testClient.ts';

const { ask, post, signIn } = withServer();

test("an offer's refund page, form and matching products can be opened", async () => {
  const token = await signIn();
  const { response } = await post('/Home/launchV2', { ...token, ...device });
  const promos: RawPromo[] = response.promo;
  const offers = promos.flatMap((promo) =>
    promo.products_groups.flatMap((group) => group.products),
  );
  const addresses = offers.flatMap(({ url_odr, file_odr }) =>
    [url_odr ?? [], file_odr ?? []].flat(),
  );
  expect(addresses.length).toBeGreaterThan(3);
  const answers = await Promise.all(addresses.map((address) => ask(address)));
  expect(answers.map(({ status }) => status)).toEqual(addresses.map(() => 200));

  const known = new Set(response.products.map(({ idproduct }: { idproduct: number }) => idproduct));
  const associates = offers.flatMap((offer) => offer.associate_products);
  const [missing] = associates.filter(({ idproduct }) => !known.has(idproduct));
  const sent = { ...token, idproducts: missing?.idproduct ?? 0, with_lesson: 'no' };
  const product = await post('/Products/getListV2', sent);
  expect(product.response).toMatchObject([{ product: { name: missing?.name } }]);
});
