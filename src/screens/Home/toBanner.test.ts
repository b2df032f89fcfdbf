import { Linking } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { createCategories, createProduct3 } from '@/database/dbOperation';
import type { RawBanner } from '@/records/banner';
import { initialLaunch } from '@/state/auth/data';
import { rawBanners } from '../../../demo-server/answers/banners.ts';
import { rawCatalogue } from '../../../demo-server/answers/catalogue.ts';
import { launchProducts } from '../../../demo-server/answers/products.ts';
import { HOST } from '../../../demo-server/pictures/addresses.ts';
import { createWorld } from '../../../demo-server/world/createWorld.ts';
import { toBanner, toNews } from './toBanner';

const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();

const [company] = createWorld().companies;
const [member] = company?.members ?? [];
if (!company || !member) throw new Error('The demo company has no members');
const catalogue = rawCatalogue(company, member);

/** The banners as the app receives them, with the server's address filled in. */
const arrived = (sent: RawBanner[]): RawBanner[] =>
  JSON.parse(JSON.stringify(sent).replaceAll(HOST, 'http://demo.test'));

const banners = (['top', 'news'] as const).flatMap((place) =>
  arrived(rawBanners(company, place, member)).map((banner, at) => {
    const id = banner.type === 'video' ? banner.idvideo : banner.idquizz;
    return { ...banner, subject: String(id ?? company.banners[place][at]?.about ?? '') };
  }),
);

beforeAll(async () => {
  await createCategories(catalogue);
  await createProduct3(launchProducts(company, company.products));
});

/** The navigation calls made by opening a banner. */
async function pageOf(toPage: typeof toBanner, banner: RawBanner, response: object[] = []) {
  const launch = { ...initialLaunch, categories: catalogue, promo: company?.promos ?? null };
  const state = () => ({ auth: { data: { launch } } }) as never;
  const go = jest.fn();
  const ask = jest.fn().mockResolvedValue({ response });
  await toPage({ screen: '', ask, go, push: go, log: jest.fn(), state }, banner);
  return go.mock.calls;
}

it.each(banners)('a banner of type $type opens what it is about: $title', async (banner) => {
  for (const toPage of [toBanner, toNews]) {
    open.mockClear();
    const opened = [...(await pageOf(toPage, banner)), ...open.mock.calls];
    expect(opened).toHaveLength(1);
    expect(JSON.stringify(opened)).toContain(banner.subject);
  }
});

it('shows all products of a banner, even if the first has a lesson', async () => {
  const products = company.products
    .filter(({ idlesson }) => idlesson)
    .slice(0, 2)
    .map(({ idproduct, idlesson }) => ({ idproduct, lessons: [{ idlesson }] }));
  const banner = { idhome_banner: 1, type: 'product', title: 'Two', products } as RawBanner;
  const data = { idproducts: products.map(({ idproduct }) => idproduct) };
  for (const toPage of [toBanner, toNews]) {
    expect(await pageOf(toPage, banner)).toEqual([
      [ROUTES.APP.HOME.SELECTION_PRODUCTS, { selection: { title: 'Two', data } }],
    ]);
  }
});

it.each(['html', 'link', 'video'])('opens no empty page for a banner of type %s', async (type) => {
  const banner = { idhome_banner: 1, type, title: '', link: null, content: null } as never;
  for (const toPage of [toBanner, toNews]) {
    await expect(pageOf(toPage, banner)).rejects.toThrow('common_gone');
  }
});

it.each([0, ''])('takes the id %p of a quiz or lesson for none', async (none) => {
  const banner = { idquizz: none, idlesson: none } as RawBanner;
  const lesson = [{ steps: [{ type: 'QUIZZ', idquizz: 77 }] }];
  const products = [{ idproduct: company.products[0]?.idproduct }] as RawBanner['products'];
  for (const toPage of [toBanner, toNews]) {
    const [quiz] = await pageOf(toPage, { ...banner, type: 'quizz', idlesson: 5 }, lesson);
    expect(quiz?.[1]).toMatchObject({ idquizz: 77 });
    const [product] = await pageOf(toPage, { ...banner, type: 'product', products });
    expect(product?.[1].idlesson).toBeUndefined();
  }
});
