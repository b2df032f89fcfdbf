/** @jest-environment node */
import { device, withServer } from '../testClient.ts';

const { post, signIn } = withServer();

type Block = { code: string; data: { idcollection: number }[] };

test('liking a lesson twice counts once, and shows in the next launch', async () => {
  const token = await signIn();
  const before = await post('/Home/launchV2', { ...token, ...device });
  const { idlesson, lesson_likes } = before.response.lessons[0];
  const liked = async () => {
    // Sends the first launch's timestamp as last_update, so the lesson must come back as something
    // that changed since then.
    const launch = { ...token, ...device, last_update: before.timestamp };
    const { response } = await post('/Home/launchV2', launch);
    return response.lessons.find((lesson: { idlesson: number }) => lesson.idlesson === idlesson);
  };
  await post('/LessonsLikes/create', { ...token, idlesson });
  // The repeated like must not add to the count: starting from 4, the test expects 5, not 6.
  await post('/LessonsLikes/create', { ...token, idlesson });
  expect(await liked()).toMatchObject({ lesson_is_like: 'yes', lesson_likes: lesson_likes + 1 });
  const page = await post('/Lessons/getListV2', { ...token, 'idlesson[0]': idlesson });
  // The lesson page and the launch must describe the lesson in the same way, its likes included.
  expect(page.response[0].lesson).toEqual(await liked());
  await post('/LessonsLikes/delete', { ...token, idlesson });
  expect(await liked()).toMatchObject({ lesson_is_like: 'no', lesson_likes });
});

test("a member's like, to-do mark and review of a collection show in the catalogue", async () => {
  const token = await signIn();
  const read = async () => {
    const { response } = await post('/Categories/categories', token);
    const lists = [...response.categories_products, ...response.categories_skills];
    const blocks: Block[] = lists.flatMap(({ blocks: inside }) => inside);
    // Flattens both catalogue lists into one list of collections and skips blocks with another
    // code.
    return blocks.flatMap(({ code, data }) => (code === 'collections' ? data : []));
  };
  const before = await read();
  // Products come first in the joined lists, so the last collection is normally one from the
  // skills.
  const skills = before.at(-1) as { idcollection: number };
  const { idcollection } = skills;
  await post('/CollectionsLikes/create', { ...token, idcollection });
  await post('/CollectionsTodos/create', { ...token, idcollection });
  await post('/Comments/create', { ...token, idcollection, idproduct: '', evaluation: 4 });
  // This is still the answer read before the marks were set, and it proves that they were off at
  // the start.
  expect(before.at(-1)).toMatchObject({ is_collection_liked: false, is_collection_todo: false });
  const after = await read();
  expect(after.at(-1)).toMatchObject({
    is_collection_liked: true,
    is_collection_todo: true,
    collections_comments: 1,
  });
  // All the other collections must be unchanged, so a mark that landed on the wrong one would fail
  // here.
  expect(after.slice(0, -1)).toEqual(before.slice(0, -1));
});
