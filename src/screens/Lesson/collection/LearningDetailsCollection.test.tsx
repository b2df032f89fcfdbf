import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { back, go } from '@/navigation/navigate';
import type { RawCollection } from '@/records/catalogue';
import { actions } from '@/state/domains';
import { renderScreen } from '@/testing/renderScreen';
import LearningDetailsCollection from './LearningDetailsCollection';

/** A collection as a Home banner contains it: without the member's like and pin. */
const evening = { idcollection: 7, title: 'Evening', collection_likes: 3 } as RawCollection;

it('shows the likes of a collection that is newer than the stored catalogue', async () => {
  const settings = { learning_collection_social_switch: 'yes', learning_like_switch: 'yes' };
  const listed = { ...evening, is_collection_liked: false };
  const { store } = await renderScreen(
    { name: ROUTES.APP.LEARNING.DETAILSCOLLECTION, params: { dataCollection: evening } },
    LearningDetailsCollection,
    {
      '/Home/launchV2': {
        member_key_points: {},
        response: { timestamp: 1, member: {}, promo: [], settings },
      },
      '/CollectionsLikes/create': () => Object.assign(listed, { is_collection_liked: true }),
      '/Categories/categories': () => ({
        response: {
          categories_products: [{ blocks: [{ code: 'collections', data: [{ ...listed }] }] }],
        },
      }),
    },
  );
  await act(async () => void (await store.dispatch(actions.auth.launch())));
  await userEvent.press(await screen.findByRole('switch', { name: '3 likes', checked: false }));
  expect(await screen.findByRole('switch', { name: '3 likes', checked: true })).toBeOnTheScreen();

  // The like is removed on another device.
  listed.is_collection_liked = false;
  await act(async () => void (await store.dispatch(actions.products.getCategories())));
  expect(await screen.findByRole('switch', { name: '3 likes', checked: false })).toBeOnTheScreen();
});

it('plays its video with sound on each visit', async () => {
  const steps = [{ type: 'VIDEO' as const, idvideo: 8, video: 'https://shop.example/lamp.m3u8' }];
  const morning = { ...evening, idcollection: 8, lesson: { idlesson: 80, brand: '', steps } };
  const route = ROUTES.APP.LEARNING.DETAILSCOLLECTION;
  const params = { dataCollection: morning };
  await renderScreen({ name: route, params }, LearningDetailsCollection);
  const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
  // Tests run with reduced motion: no autoplay.
  await press('Play');
  await press('Turn the sound off');
  await act(async () => go(ROUTES.APP.LEARNING.COMMENTS, { idcollection: 8 }));
  await act(async () => back());
  expect(screen.getByRole('button', { name: 'Turn the sound off' })).toBeOnTheScreen();
});
