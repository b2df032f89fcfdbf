import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { go, replace } from '@/navigation/navigate';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import LearningEvaluation from './LearningEvaluation';

const { COMMENTS, EVALUATION } = ROUTES.APP.LEARNING;

const signedIn = {
  'persist:root': JSON.stringify({
    auth: { data: { isAuthenticated: true, currentMember: { idmember: 1 } } },
  }),
};

const press = (name: string, role = 'button') => userEvent.press(screen.getByRole(role, { name }));

async function write(idproduct: number, answers: Record<string, unknown>) {
  const page = { name: EVALUATION, params: { idproduct } };
  const drawn = await renderScreen(page, LearningEvaluation, answers, signedIn);
  expect(screen.queryByRole('button', { name: 'Add a comment' })).toBeNull();
  await press('5 out of 5', 'radio');
  await press('2 out of 5', 'radio');
  await press('Add a comment');
  await userEvent.type(screen.getByLabelText('Comment on the product'), 'Loud');
  await press('Publish your review');
  const sent = (route: string) =>
    drawn.requests.filter((request) => request.route === route).map(({ body }) => body);
  return { ...drawn, sent };
}

it('keeps a refused review, even after the editor was closed', async () => {
  const { opened, store } = await write(7, {
    '/Comments/create': refusal('No'),
    '/Comments/getList': { response: { comment: null } },
  });
  expect(screen.getByText('An error occurred while sending your review')).toBeOnTheScreen();
  expect(opened()?.name).toBe(EVALUATION);
  await press('Close');
  expect(screen.getByRole('radio', { name: '2 out of 5', checked: true })).toBeOnTheScreen();

  await act(async () => replace(COMMENTS, { idproduct: 7 }));
  await act(async () => go(EVALUATION, { idproduct: 7 }));
  await press('Add a comment');
  expect(screen.getByDisplayValue('Loud')).toBeOnTheScreen();
  // The device saves these drafts, so they also outlast a restart.
  const reviews = store.getState().form.data.drafts[1]?.reviews;
  expect(Object.values(reviews ?? {})).toEqual([{ rate: 2, comment: 'Loud', labels: [] }]);
});

it('updates the review if an earlier try had already created it', async () => {
  const { sent, opened } = await write(8, {
    '/Comments/create': refusal('KO-COMMENT-EXISTS'),
    '/Comments/getList': { response: { comment: { idcomment: 30 } } },
    '/Comments/update': { response: {} },
  });
  const review = { idproduct: 8, evaluation: 2, comment: 'Loud', idlabel: [] };
  expect(sent('/Comments/create')).toMatchObject([review]);
  expect(sent('/Comments/update')).toMatchObject([{ ...review, idcomment: 30 }]);
  expect(opened()).toMatchObject({ name: COMMENTS, params: { written: { content: 'Loud' } } });
});

it('reports a refused review even after the editor was closed', async () => {
  const late = Promise.withResolvers<void>();
  await write(9, {
    '/Comments/create': () => late.promise.then(refusal('No')),
    '/Comments/getList': { response: { comment: null } },
  });
  await act(async () => replace(COMMENTS, { idproduct: 9 }));
  expect(screen.queryByText('An error occurred while sending your review')).toBeNull();
  await act(async () => late.resolve());
  expect(await screen.findByText('An error occurred while sending your review')).toBeOnTheScreen();
});
