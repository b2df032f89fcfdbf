/** @jest-environment node */
import { withServer } from '../testClient.ts';

const { post, signIn } = withServer();

test('a new review changes the score and the list, and can be edited and deleted', async () => {
  const token = await signIn();
  const search = await post('/Products/search', { ...token, search: 'sonelle calm' });
  const { idproduct } = search.response[0];
  const product = { idproduct, idcollection: '' };
  const read = async () => (await post('/Comments/getList', { ...token, ...product })).response;
  const before = await read();
  expect(before.comment).toBeNull();
  // The list's total and the score's count must describe the same reviews.
  expect(before.comments).toMatchObject({ offset: 0, limit: 10, total: before.score.count_total });

  const review = { ...token, ...product, evaluation: 2, comment: 'Too quiet', 'idlabel[0]': 3 };
  await post('/Comments/create', review);
  // The same member can't review a product twice, so repeating the request is refused.
  expect(await post('/Comments/create', review)).toMatchObject({ status: 400, code: 'KO' });
  const after = await read();
  expect(after.comment).toMatchObject({ evaluation: 2, comment: 'Too quiet', labels: [3] });
  // A new review goes to the front of the list and is also returned separately as the member's
  // own.
  expect(after.comments.list[0]).toEqual(after.comment);
  expect(after.score).toMatchObject({
    count_2: before.score.count_2 + 1,
    count_total: before.score.count_total + 1,
  });

  const { idcomment } = after.comment;
  // No comment or labels are sent here, and the next check shows that an edit clears them instead
  // of keeping the old ones.
  await post('/Comments/update', { ...token, ...product, idcomment, evaluation: 5 });
  expect((await read()).comment).toMatchObject({ evaluation: 5, comment: null, labels: [] });
  await post('/Comments/delete', { ...token, idcomment });
  // Comparing the whole answer shows that deleting also restores the counts, the score and the
  // order of the list.
  expect(await read()).toEqual(before);
});

test('Home stops asking for a review once it is written', async () => {
  const token = await signIn();
  const asked = async () => {
    const { response } = await post('/Feeds/getListV3', token);
    const survey = response.find(({ code }: { code: string }) => code === 'like_survey');
    return survey.data.map(({ idproduct }: { idproduct: number }) => idproduct);
  };
  // Needs at least two products in the survey, since the second is expected to move up once the
  // first has its review.
  const [first, second] = await asked();
  await post('/Comments/create', { ...token, idproduct: first, evaluation: 4 });
  expect((await asked())[0]).toBe(second);
});
