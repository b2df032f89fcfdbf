/** @jest-environment node */
import { questionGenerator } from '../../src/records/question.ts';
import { encodeBody } from '../../src/services/wire.ts';
import { withServer } from '../testClient.ts';
import { createWorld } from '../world/createWorld.ts';
import { dailyQuestion } from '../world/dailyQuestion.ts';
import { dayOf } from '../world/dates.ts';

const { ask, post, signIn } = withServer();

test('the question of the day disappears once it is answered, and brings points', async () => {
  const token = await signIn();
  const today = async () => (await post('/Question/get', token)).response;
  const xp = async () => (await post('/Notifications/getList', token)).member_key_points.xp;
  // Points and question are read before the submit, because afterwards the points have changed and
  // the question is gone.
  const [before, { question, xp_earned }] = [await xp(), await today()];
  // The answers come from the question's own correction, so the submit should be right and earn
  // points.
  const answers = questionGenerator(question).correction.answers;
  const body = encodeBody({ ...token, idquizz_question: question.idquestion, answers });
  expect((await ask('/Question/submit', body)).status).toBe(200);
  // The first submit closed the question for today, so the very same body is now refused.
  expect((await ask('/Question/submit', body)).status).toBe(400);
  // The refused submit must add nothing: with 100 points before and 15 earned, this expects 115.
  expect(await xp()).toBe(before + xp_earned);
  expect(await today()).toMatchObject({ question: [] });
});

test('six days bring six kinds of question, in each company', () => {
  const days = [0, 1, 2, 3, 4, 5].map((day) => dayOf(Date.now()) + day);
  for (const company of createWorld().companies) {
    const kinds = days.map((day) => dailyQuestion(company, day)?.question.type);
    // A Set drops repeats, so a kind that came twice would leave fewer than six.
    expect(new Set(kinds).size).toBe(6);
  }
});
