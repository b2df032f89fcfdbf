/** @jest-environment node */
import { device, type Sent, withServer } from '../testClient.ts';

const { post, signIn } = withServer();

const NADIA = 'nadia.benali@voltane.example';
const PRIYA = 'priya.raman@voltane.example';
const [IDPRIYA, IDLOUISE, PHONES, MEGA_QUIZ] = [1014, 1026, 24, 2];

const build = async (manager: Sent, chosen: Sent = {}) => {
  const wanted = { ...manager, members: 'yes', idachievement: MEGA_QUIZ, ...chosen };
  return (await post('/ChallengesTeam/build', wanted)).response;
};

const create = (manager: Sent, idquestion: number) =>
  post('/ChallengesTeam/create', {
    ...manager,
    idachievement: MEGA_QUIZ,
    title: 'Who knows phones?',
    description: '',
    duration: 5,
    idachievement_picture: 8,
    'idcategory_store[0]': PHONES,
    'idmember[0]': IDPRIYA,
    'idmember[1]': IDLOUISE,
    'idquizz_question[0]': idquestion,
  });

test('a manager sets one quiz for the team, and its players enter the ranking', async () => {
  const manager = await signIn(NADIA);
  const colleague = await signIn(PRIYA);
  const { questions } = await build(manager, { 'idcategory_store[0]': PHONES });
  const { response } = await create(manager, questions[0].idquizz_question);
  expect(await create(manager, questions[1].idquizz_question)).toMatchObject({ code: 'KO' });

  const listed = await post('/ChallengesTeam/getList', { ...colleague, status: 'in_progress' });
  expect(listed.response).toEqual([response]);
  const challenge = { ...colleague, idachievement: response.idachievement };
  const before = (await post('/ChallengesTeam/get', challenge)).response;
  const [{ idquizz, count_question }] = before.quizzes;
  expect([before.ranking, count_question]).toEqual([[], 1]);
  const [question] = (await post('/Quizzes/get', { ...colleague, idquizz })).response.quizz
    .questions;
  expect(question.metadata.brand).not.toBe('');
  const play = (member: object, seconds: number) =>
    post('/Quizzes/submit', {
      ...member,
      idquizz,
      [`durations[${question.idquestion}]`]: seconds,
    });
  await play(colleague, 12);
  await play(manager, 20);
  const { ranking, members } = (await post('/ChallengesTeam/get', challenge)).response;
  const idmanager = response.create_member.idmember;
  expect(ranking).toMatchObject([
    { idmember: IDPRIYA, quizz_average: 0, quizz_time_sum: 12 },
    { idmember: idmanager, quizz_time_sum: 20 },
  ]);
  expect(members).toContainEqual(expect.objectContaining({ idmember: idmanager }));
});

test('the topics on offer for a challenge depend on the choices made', async () => {
  const manager = await signIn(NADIA);
  const all = await build(manager);
  const ofPhones = await build(manager, { 'idcategory_store[0]': PHONES });
  expect(all.questions).toEqual([]);
  expect(ofPhones.questions.length).toBeGreaterThanOrEqual(all.settings.min_questions);
  expect(ofPhones.brands.length).toBeLessThan(all.brands.length);
  const sum = ofPhones.brands.reduce(
    (total: number, { lessons }: { lessons: number }) => total + lessons,
    0,
  );
  expect(sum).toBe(ofPhones.lessons.length);
});

test('only managers can thank a colleague, who then sees it', async () => {
  const manager = await signIn(NADIA);
  const colleague = await signIn(PRIYA);
  const like = { idmember: IDPRIYA, type: 'like_2' };
  const thanks = async () => {
    const launch = await post('/Home/launchV2', { ...colleague, ...device });
    const { members } = (await post('/Manager/posStats', manager)).response;
    const shown = members.find(({ idmember }: { idmember: number }) => idmember === IDPRIYA);
    return [launch.member_key_points.like_manager, shown.manager_like];
  };
  expect(await post('/Manager/addLike', { ...colleague, ...like })).toMatchObject({ code: 'KO' });
  await post('/Manager/addLike', { ...manager, ...like });
  expect(await thanks()).toEqual(['like_2', 'like_2']);
  await post('/Manager/deleteLike', { ...manager, idmember: IDPRIYA });
  expect(await thanks()).toEqual([null, null]);
});
