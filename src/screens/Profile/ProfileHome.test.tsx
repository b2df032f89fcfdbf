import { act, screen, userEvent, within } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { cleanDatabase, createCategories } from '@/database/dbOperation';
import type { RawCatalogue } from '@/records/catalogue';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import ProfileHome from './ProfileHome';
import ProfileTrophies from './ProfileTrophies';

const member = { idmember: 1, idstore_pos: 3, username: 'ada', type: 'public' };
const medals = (medals_gold: number) => ({ medals_gold, medals_silver: 0, medals_bronze: 0 });
const stats = { total: { trophies: [3, 7, 99] } };
const group = { lessons_complete: 1, lessons_quizz_available: 3 };

/** A category and a brand have the same number. */
const catalogue = {
  categories_products: [
    { ...group, idcategory: 5, name: 'Sound' },
    { ...group, idcategory: 6, name: 'Gift cards', lessons_quizz_available: 0 },
  ],
  brands: [{ ...group, idbrand: 5, idcategory: 5, name: 'Aurevia' }],
};

const answers = {
  '/Members/loginV2': { response: { member, first_login: false } },
  '/Member/profile': {
    response: {
      member,
      stats,
      medals: {
        categories_stores: [{ idcategory_store: 5, ...medals(2) }],
        brands: [{ idbrand: 5, ...medals(8) }],
      },
    },
  },
  '/Pos/getV2': {
    response: {
      pos: { idstore_pos: 3, pos: 'Bastille' },
      stats: { total: { trophies: [{ idtrophy: 5 }] } },
      members: [member],
    },
  },
  '/Home/launchV2': {
    response: {
      trophies: [3, 5, 7].map((idtrophy) => ({ idtrophy, name: `No. ${idtrophy}`, status: 'on' })),
    },
  },
};

async function open(changes: object = {}, component = ProfileHome, params?: object) {
  const { HOME, TROPHIES } = ROUTES.APP.PROFILE;
  const drawn = await renderScreen(
    component === ProfileHome ? HOME : { name: TROPHIES, params },
    component,
    { ...answers, ...changes },
  );
  await act(async () => {
    await drawn.store.dispatch(actions.auth.login({ email: 'a', password: 'b', idstore: 1 }));
    await drawn.store.dispatch(actions.auth.launch());
    await drawn.store.dispatch(actions.auth.getProfile({ idmember: 1 }));
    await drawn.store.dispatch(actions.auth.getCurrentPos({ idstore_pos: 3 }));
  });
  return drawn;
}

const press = (name: string, role = 'tab') => userEvent.press(screen.getByRole(role, { name }));

beforeEach(() => createCategories(catalogue as unknown as RawCatalogue));

it('counts the medals of a category and a brand separately, even if they share an id', async () => {
  const { opened } = await open();
  const card = (name: string) => within(screen.getByRole('button', { name: new RegExp(name) }));
  expect(card('Sound').getByText('2')).toBeOnTheScreen();
  expect(screen.queryByText('Gift cards')).toBeNull();
  await press('Brands');
  expect(card('Aurevia').getByText('8')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Aurevia'));
  expect(opened()).toMatchObject({
    name: ROUTES.APP.LEARNING.LESSONSV3,
    params: { title: 'Aurevia', section: 'brands' },
  });
});

it('keeps the choices on one tab while the other is open', async () => {
  const members = [
    member,
    ...[2, 3, 4, 5, 6].map((id) => ({ ...member, idmember: id, username: `bo${id}` })),
  ];
  const { response } = answers['/Pos/getV2'];
  await open({ '/Pos/getV2': { response: { ...response, members } } });
  await press('Brands');
  await press('My store');
  expect(screen.queryByText('bo6')).toBeNull();
  await press('Show more', 'button');
  await press('My profile');
  expect(screen.getByText('Aurevia')).toBeOnTheScreen();
  await press('My store');
  expect(screen.getByText('bo6')).toBeOnTheScreen();
});

it('requests lessons that the device lacks, and shows an error if that fails', async () => {
  await cleanDatabase();
  let isDown = true;
  await open({
    '/Categories/categories': () => (isDown ? refusal('No')() : { response: catalogue }),
  });
  expect(await screen.findByText('Oops, something went wrong')).toBeOnTheScreen();
  isDown = false;
  await press('Try again', 'button');
  expect(await screen.findByText('Sound')).toBeOnTheScreen();
});

it('shows an error if the shop does not load, and can retry', async () => {
  let isDown = true;
  await open({
    '/Pos/getV2': () => (isDown ? refusal('No')() : answers['/Pos/getV2']),
  });
  await press('My store');
  expect(screen.getByText('Oops, something went wrong')).toBeOnTheScreen();
  isDown = false;
  await press('Try again', 'button');
  expect(await screen.findByText('Bastille')).toBeOnTheScreen();
});

it.each([
  ['a member', {}, ['No. 3', 'No. 7'], ['No. 5']],
  ['a shop', { isPos: true }, ['No. 5'], ['No. 3', 'No. 7']],
  [
    'a colleague',
    { winnedTrophies: [], isSelected: true, name: 'Bo' },
    [],
    ['No. 3', 'No. 5', 'No. 7'],
  ],
])('splits the trophies of %s into won and still to win', async (_whose, params, won, toWin) => {
  await open({}, ProfileTrophies, params);
  const shown = () => screen.queryAllByText(/^No\. /).map((text) => text.children.join(''));
  expect(shown()).toEqual(won);
  await press('To Win');
  expect(shown()).toEqual(toWin);
});
