import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { back, go } from '@/navigation/navigate';
import type { Body } from '@/services/wire';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import LearningComments from './LearningComments';

const { COMMENTS, EVALUATION, DETAILSCOLLECTION } = ROUTES.APP.LEARNING;

const signedIn = {
  'persist:root': JSON.stringify({
    auth: { data: { isAuthenticated: true, currentMember: { idmember: 1, username: 'Camille' } } },
  }),
};

const review = (idmember: number, username: string, likes = 0) => ({
  idcomment: idmember * 10,
  evaluation: 4,
  comment: `Says ${username}`,
  likes,
  likeable: true,
  member: { idmember, username },
  labels: [],
  reply: null,
});
const own = review(1, 'Camille');
const colleague = review(2, 'Nadia', 3);
/** The server sends a comment of digits as a number, and may send null for no likes. */
const figure = { ...review(3, 'Ada'), comment: 10, likes: null };

const reviews = (comment: object | null, ...list: object[]) => ({
  response: {
    comment,
    score: { total_average: null },
    comments: { list, total: list.length, offset: 0, limit: 10 },
  },
});

const press = (name: string | RegExp, role = 'button') =>
  userEvent.press(screen.getByRole(role, { name }));

it("shows the member's own review once, and deletes it on the second press", async () => {
  const answers: Record<string, unknown> = {
    '/Comments/getList': reviews(own, own, colleague),
    '/Comments/delete': refusal('No'),
  };
  const about = { name: COMMENTS, params: { idproduct: 7 } };
  const { requests } = await renderScreen(about, LearningComments, answers, signedIn);
  const sent = () => requests.filter(({ route }) => route === '/Comments/delete');
  expect(await screen.findAllByText('Says Camille')).toHaveLength(1);
  expect(screen.queryByText('Leave a review')).toBeNull();

  await press('Show more: Camille');
  await press('Delete');
  expect(sent()).toEqual([]);
  await press(/^Delete\. /);
  expect(screen.getByText('Oops, something went wrong')).toBeOnTheScreen();
  expect(screen.getByText('Says Camille')).toBeOnTheScreen();

  const late = Promise.withResolvers<object>();
  answers['/Comments/delete'] = () => late.promise;
  answers['/Comments/getList'] = reviews(null, colleague);
  await press('Delete');
  await press(/^Delete\. /);
  // Changes made now would be lost.
  expect(screen.getByRole('button', { name: 'Edit' })).toBeDisabled();
  await act(async () => late.resolve({ response: {} }));
  expect(sent()[1]?.body).toMatchObject({ idcomment: 10 });
  expect(await screen.findByText('Leave a review')).toBeOnTheScreen();
});

it('shows a review that is published after its editor was closed', async () => {
  const answers: Record<string, unknown> = {
    '/Comments/getList': reviews(null, colleague),
    '/Comments/create': { response: {} },
  };
  const about = { name: COMMENTS, params: { idproduct: 7 } };
  const { store } = await renderScreen(about, LearningComments, answers, signedIn);
  expect(await screen.findByText('Leave a review')).toBeOnTheScreen();
  answers['/Comments/getList'] = reviews(own, own, colleague);
  const review = { evaluation: 4, comment: 'Says Camille', idlabel: [] };
  const ids = { idproduct: 7, idcollection: null };
  await act(async () => {
    await store.dispatch(actions.products.createComment({ ...ids, ...review }));
  });
  expect(await screen.findByText('Says Camille')).toBeOnTheScreen();
  expect(screen.queryByText('Leave a review')).toBeNull();
});

it('replaces the reviews when it is opened for another product', async () => {
  const answers = {
    '/Comments/getList': ({ idproduct }: Body) =>
      idproduct === 7 ? reviews(null, colleague, figure) : new Promise(() => {}),
  };
  await renderScreen({ name: COMMENTS, params: { idproduct: 7 } }, LearningComments, answers);
  expect(await screen.findByText('Says Nadia')).toBeOnTheScreen();
  expect(screen.getByText('10')).toBeOnTheScreen();
  expect(screen.getByRole('switch', { name: 'Like, 0: Ada' })).toBeOnTheScreen();
  await act(async () => go(COMMENTS, { idproduct: 8 }));
  expect(screen.queryByText('Says Nadia')).toBeNull();
});

it('counts a like only after the server has accepted it', async () => {
  const answers: Record<string, unknown> = {
    '/Comments/getList': reviews(null, colleague),
    '/CommentsLikes/create': refusal('No'),
    '/CommentsLikes/delete': { response: {} },
  };
  const about = { name: COMMENTS, params: { idproduct: 7 } };
  await renderScreen(about, LearningComments, answers, signedIn);
  await screen.findByText('Says Nadia');
  await press('Like, 3: Nadia', 'switch');
  expect(screen.getByText('Oops, something went wrong')).toBeOnTheScreen();
  answers['/CommentsLikes/create'] = { response: {} };
  await press('Like, 3: Nadia', 'switch');
  await press('Like, 4: Nadia', 'switch');
  expect(screen.getByRole('switch', { name: 'Like, 3: Nadia', checked: false })).toBeOnTheScreen();
});

it('counts a like only once if the refreshed list already contains it', async () => {
  const late = Promise.withResolvers<object>();
  const answers: Record<string, unknown> = {
    '/Comments/getList': reviews(null, colleague),
    '/CommentsLikes/create': () => late.promise,
    '/Comments/create': { response: {} },
  };
  const about = { name: COMMENTS, params: { idproduct: 7 } };
  const { store } = await renderScreen(about, LearningComments, answers, signedIn);
  await screen.findByText('Says Nadia');
  await press('Like, 3: Nadia', 'switch');
  answers['/Comments/getList'] = reviews(null, { ...colleague, likeable: false, likes: 4 });
  const ids = { idproduct: 7, idcollection: null };
  const review = { evaluation: 4, comment: null, idlabel: [] };
  await act(
    async () => void (await store.dispatch(actions.products.createComment({ ...ids, ...review }))),
  );
  await act(async () => late.resolve({ response: {} }));
  expect(screen.getByRole('switch', { name: 'Like, 4: Nadia', checked: true })).toBeOnTheScreen();
});

it('requests no product for a collection, and returns to the collection', async () => {
  const collection = { idcollection: 5, title: 'The quiet home' };
  const catalogue = {
    categories_products: [{ blocks: [{ code: 'collections', data: [collection] }] }],
  };
  const answers = {
    '/Comments/getList': reviews(null),
    // The collection is newer than the stored catalogue.
    '/Categories/categories': { response: catalogue },
  };
  const about = { name: COMMENTS, params: { idcollection: 5 } };
  const { requests, opened } = await renderScreen(about, LearningComments, answers, signedIn);
  expect(await screen.findByText('The quiet home')).toBeOnTheScreen();
  expect(await screen.findByText('This product has no comments')).toBeOnTheScreen();
  // The average, which the server leaves empty without ratings.
  expect(screen.getByText('0')).toBeOnTheScreen();
  await press('Leave a review');
  expect(opened()).toMatchObject({ name: EVALUATION, params: { idcollection: 5 } });
  await act(async () => back());
  await press('Close');
  expect(opened()?.name).toBe(DETAILSCOLLECTION);
  const asked = requests.filter(({ route }) => /Products|Comments/.test(route));
  expect(asked).toMatchObject([{ body: { idproduct: null, idcollection: 5 } }]);
});

it('names a collection missing in the catalogue, which new reviews refresh', async () => {
  const collection = { idcollection: 6, title: 'The loud home', collections_comments: 1 };
  const categories_products = [{ blocks: [{ code: 'collections', data: [collection] }] }];
  const late = { catalogue: Promise.withResolvers(), reviews: Promise.withResolvers() };
  const params = { idcollection: 6, collectiontitle: collection.title };
  const { requests } = await renderScreen({ name: COMMENTS, params }, LearningComments, {
    '/Categories/categories': () => late.catalogue.promise,
    '/Comments/getList': () => late.reviews.promise,
  });
  expect(screen.getByText('The loud home')).toBeOnTheScreen();
  await act(async () => late.catalogue.resolve({ response: { categories_products } }));
  await act(async () => late.reviews.resolve(reviews(null, colleague, figure)));
  const asked = () => requests.filter(({ route }) => route === '/Categories/categories');
  await waitFor(() => expect(asked()).toHaveLength(2));
});
