import { act, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { ROUTES } from '@/constants/routes';
import { createCategories } from '@/database/dbOperation';
import type { RawCatalogue } from '@/records/catalogue';
import type { NotificationTarget } from '@/records/notification';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import { toHeldTrophies, toNotification } from './notification';
import { type Open, useOpen } from './useOpen';

const { HOME, LEARNING, BATTLES, PROFILE, TOOLBOX, NOTIFICATIONS } = ROUTES.APP;

let open: Open;
function Somewhere() {
  const ways = useOpen('notification_view');
  useEffect(() => {
    open = ways;
  });
  return null;
}

/** The server's data. The device only has an older catalogue. */
const news = { idcollection: 7, lesson: { idlesson: 70 } };
const answers = {
  '/Members/loginV2': { response: { member: { idmember: 1 }, first_login: false } },
  '/Notifications/read': {},
  '/Categories/categories': {
    response: {
      categories_products: [{ blocks: [{ code: 'collections', data: [news] }] }],
      skills: [{ idcategory_store: 2, name: 'Listening' }],
    },
  },
  '/Products/getListV2': ({ idproducts }: { idproducts: string[] }) => ({
    response: Number(idproducts[0]) === 3 ? [{ idproduct: 3, product: {} }] : [],
  }),
  '/Lessons/getListV2': { response: [{ lesson: { idlesson: 10 }, steps: [] }] },
  '/Battles/getV2': refusal('KO-BATTLE-UNKNOWN'),
  '/Videos/get': { response: { idvideo: 4, video: 'https://shop.example/lamp.m3u8' } },
  '/Member/profile': {
    response: { member: {}, stats: { total: { trophies: [5] } } },
    member_key_points: { can_be_sponsor: 'yes' },
  },
};

async function tap(type: string, data: NotificationTarget = {}) {
  const drawn = await renderScreen(HOME.BONUS, Somewhere, answers);
  await act(async () => {
    await drawn.store.dispatch(actions.auth.login({ email: 'a', password: 'b', idstore: 1 }));
    await open(toNotification, { idnotification: 50, type, data });
  });
  return drawn;
}

beforeEach(() => createCategories({ products: [] } as unknown as RawCatalogue));

it.each<[string, NotificationTarget, string, object | undefined]>([
  ['new_product', { idproduct: 3 }, LEARNING.DETAILS, { idproduct: 3 }],
  ['new_lesson', { idlesson: 10 }, LEARNING.DETAILS, { idlesson: 10 }],
  ['new_collection', { idcollection: 7 }, LEARNING.DETAILSCOLLECTION, { dataCollection: news }],
  ['category', { idcategory_store: 2 }, LEARNING.LESSONSV3, { title: 'Listening' }],
  ['new_video', { idvideo: 4, idnotification: 9 }, LEARNING.VIDEO, { idvideo: 4 }],
  ['new_like_survey', { idproduct: 3, idcollection: 7 }, LEARNING.DETAILS, { idproduct: 3 }],
  ['banner_link', { link: 'shop.example' }, HOME.NEWSLETTER, { uri: 'shop.example' }],
  ['banner_page', { content: '<p>' }, HOME.NEWSLETTER, { html: '<p>', displayHtml: true }],
  ['win_trophies', {}, PROFILE.TROPHIES, { winnedTrophies: [5], isPos: false }],
  ['member_can_sponsorship', {}, HOME.HOME, { screen: TOOLBOX.HOME }],
  ['toolbox_link', { idcollection: 7 }, HOME.HOME, { screen: TOOLBOX.HOME }],
  ['battles', {}, HOME.HOME, { screen: BATTLES.HOME }],
  ['of_another_time', {}, NOTIFICATIONS.NOTIFICATION_LIST, undefined],
])(
  '%s opens its target even if that is not stored yet, and is marked as read',
  async (type, data, name, params) => {
    const { opened, requests } = await tap(type, data);
    expect(opened()).toMatchObject({ name, ...(params && { params }) });
    const read = requests.filter(({ route }) => route === '/Notifications/read');
    expect(read.map(({ body }) => body.idnotification)).toEqual([50]);
  },
);

it.each<[string, NotificationTarget]>([
  ['new_product', { idproduct: 8 }],
  ['new_collection', { idcollection: 8 }],
  ['play_battle', { idbattle: 8 }],
  ['banner_link', {}],
])('says that the target of %s is gone', async (type, data) => {
  const { opened } = await tap(type, data);
  expect(opened()?.name).toBe(HOME.BONUS);
  expect(await screen.findByText("This isn't available any more")).toBeOnTheScreen();
});

it('shows the saved trophies if the server cannot be reached', async () => {
  const { store, opened } = await renderScreen(HOME.BONUS, Somewhere, {
    ...answers,
    '/Member/profile': jest
      .fn(() => Promise.reject(new Error('The connection is gone')))
      .mockReturnValueOnce(answers['/Member/profile'] as never),
  });
  await act(async () => {
    await store.dispatch(actions.auth.login({ email: 'a', password: 'b', idstore: 1 }));
    await store.dispatch(actions.auth.getProfile({ idmember: 1 }));
    await open(toHeldTrophies);
  });
  expect(opened()?.name).toBe(PROFILE.TROPHIES);
});
