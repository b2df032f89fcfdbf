/** @jest-environment node */
import { questionGenerator, type RawQuestion } from '../../src/records/question.ts';
import { encodeBody } from '../../src/services/wire.ts';
import { device, withServer } from '../testClient.ts';

const { ask, post, signIn } = withServer();

/** The right answers to a question, as the app sends them. */
const rightAnswers = (question: RawQuestion) => questionGenerator(question).correction.answers;

test('only a better attempt earns a medal, which shows everywhere', async () => {
  const token = await signIn('ines.delacroix@voltane.example');
  const launch = () => post('/Home/launchV2', { ...token, ...device });
  const medals = async () => (await launch()).response.member.lessons;
  const before = await launch();
  const [{ idlesson }] = before.response.lessons;
  // Must agree with quizOf, by which the server finds the lesson of a quiz. Otherwise the quiz
  // would be refused as unknown.
  const idquizz = idlesson + 50_000;
  const get = async () => (await post('/Quizzes/get', { ...token, idquizz })).response;
  const { quizz } = await get();
  const count = quizz.questions.length;
  // Answers the first questions correctly and leaves out the others, so submit(0) sends no answers
  // at all.
  async function submit(right: number) {
    const answered: RawQuestion[] = quizz.questions.slice(0, right);
    const answers = Object.fromEntries(
      answered.map((question) => [question.idquestion, rightAnswers(question)]),
    );
    // The answers are an object keyed by question id, so the body is encoded with the app's own
    // encodeBody and sent through ask.
    const body = encodeBody({ ...token, idquizz, idlesson, answers, durations: {} });
    return JSON.parse((await ask('/Quizzes/submit', body)).body);
  }
  // One right answer is graded but earns no medal, so there is no event.
  expect(await submit(1)).toMatchObject({ response: { questions_correct_count: 1 }, events: [] });
  expect(await medals()).toEqual([{ idlesson, medal: 'NONE' }]);
  const gold = { code: 'LESSON_MEDAL', event_params: { medal: 'GOLD' } };
  const all = { score: 10, questions_correct_count: count, questions_count: count };
  expect(await submit(count)).toEqual({ response: all, events: [gold] });
  // An equally good attempt gets the same score but no second event.
  expect(await submit(count)).toEqual({ response: all, events: [] });
  // A worse attempt afterwards must not take the medal away, which the next check confirms.
  expect(await submit(0)).toMatchObject({ response: { score: 0 }, events: [] });
  expect(await medals()).toEqual([{ idlesson, medal: 'GOLD' }]);
  // The gold medal adds its 100 points once, although two attempts were perfect.
  expect((await launch()).member_key_points.xp).toBe(before.member_key_points.xp + 100);
  // The four submissions above all count as attempts, with or without a medal.
  expect(await get()).toMatchObject({ attempt: 4, quizz: { medal: 'GOLD' } });
  const { notifications } = (await post('/Notifications/getList', token)).response;
  const told = notifications.map(({ title }: { title: string }) => title);
  // A page holds up to five notices, so these three are the whole list: the second perfect attempt
  // announced nothing.
  expect(told).toEqual([
    'A trophy for you: Bull’s eye',
    'A trophy for you: First gold',
    'Gold for you!',
  ]);
});
