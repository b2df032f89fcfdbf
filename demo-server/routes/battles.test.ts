/** @jest-environment node */
import type { RawQuestion } from '../../src/records/question.ts';
import { device, type Sent, withServer } from '../testClient.ts';

const { ask, post, signIn } = withServer();

const [NADIA, AWA, ANTOINE, SOFIA, MANON, LOUISE] = [1002, 1006, 1015, 1016, 1018, 1026];
/**
 * In milliseconds, as `battles_age` expects.
 */
const HOUR = 3_600_000;

const settings = (body: object) =>
  ask('/__control/settings', JSON.stringify(body), 'application/json');

/**
 * Each opponent is a form field of its own, `opponents[0]`, `opponents[1]` and so on. An empty
 * list sends none. With type `pos` the numbers are those of shops.
 */
const challenge = (token: Sent, opponents: number[], type = 'member') =>
  post('/Battles/create', {
    ...token,
    type,
    ...Object.fromEntries(opponents.map((id, index) => [`opponents[${index}]`, id])),
  });

/** Answers all questions correctly, but skips the first `wrong` ones. */
function submit(token: Sent, idbattle: number, questions: RawQuestion[], wrong = 0) {
  // A skipped question sends no field at all and counts as wrong: with `wrong` at 1, four of five
  // answers are right.
  const answers = questions
    .slice(wrong)
    .flatMap(({ idquestion, correction }) =>
      Object.values(correction.answers).map((id, index) => [
        `answers[${idquestion}][${index}]`,
        id,
      ]),
    );
  return post('/Battles/submit', { ...token, idbattle, ...Object.fromEntries(answers) });
}

/**
 * Plays only the challenger's side; the opponent's answers have to come from the server or from
 * another `submit`.
 */
async function play(token: Sent, opponents: number[], wrong?: number) {
  const { response } = await challenge(token, opponents);
  return submit(token, response.battle.idbattle, response.questions, wrong);
}

/**
 * The status is the view of the member who asks: the same battle can be `won` for one and `lost`
 * for the other.
 */
const statusOf = async (token: Sent, idbattle: number) =>
  (await post('/Battles/getV2', { ...token, idbattle })).response.battle.status;

test('without other players, a member wins a battle, later loses one, and waits for one', async () => {
  const token = await signIn();
  const before = await post('/Home/launchV2', { ...token, ...device });
  // These run one after the other, and the order decides how they end. The first is won with four
  // wrong answers, while the second is lost later with none.
  const answers = [
    await play(token, [ANTOINE], 4),
    await play(token, [SOFIA]),
    await play(token, [MANON]),
  ];
  const battles = answers.map(({ response }) => response.battle);
  expect(battles.map(({ status }) => status)).toEqual(['won', 'finish', 'finish']);
  // Makes the battles an hour old instead of waiting. The second is decided by then, the third
  // still open.
  await settings({ battles_age: HOUR });
  const later = await Promise.all(battles.map(({ idbattle }) => statusOf(token, idbattle)));
  expect(later).toEqual(['won', 'lost', 'finish']);
  const after = await post('/Home/launchV2', { ...token, ...device });
  // The win brings 20 points and the loss costs 5, so 15 are added. The open battle changes
  // nothing yet.
  expect(after.member_key_points.xp).toBe(before.member_key_points.xp + 20 - 5);
  const [news] = after.member_key_points.notification;
  expect(news).toMatchObject({ type: 'lost_battle', data: { idbattle: battles[1].idbattle } });
});

test('the badge and the waiting list agree, even after a battle was played or has expired', async () => {
  const token = await signIn();
  // Reads the same number from three places: the badge at launch, the total of the list and the
  // length of the list itself.
  const counts = async () => {
    const launch = await post('/Home/launchV2', { ...token, ...device });
    const waiting = await post('/Battles/getListV2', { ...token, type: 'waiting' });
    const { battles, total } = waiting.response;
    return [launch.member_key_points.battles, total, battles.length];
  };
  expect(await counts()).toEqual([4, 4, 4]);
  const waiting = await post('/Battles/getListV2', { ...token, type: 'waiting' });
  const { idbattle } = waiting.response.battles[0];
  const { response } = await post('/Battles/getV2', { ...token, idbattle });
  // Here the member answers a battle that was already waiting, and five right answers win it at
  // once.
  expect((await submit(token, idbattle, response.questions)).response.battle.status).toBe('won');
  expect(await counts()).toEqual([3, 3, 3]);
  // At 72 hours the three remaining battles expire and must leave the badge and the list together.
  await settings({ battles_age: 72 * HOUR });
  expect(await counts()).toEqual([0, 0, 0]);
});

test('two signed-in members play each other, and only once', async () => {
  const camille = await signIn();
  const nadia = await signIn('nadia.benali@voltane.example');
  await post('/Battles/getListV2', { ...nadia, type: 'waiting' });
  const { response } = await challenge(camille, [NADIA]);
  const { idbattle } = response.battle;
  // One wrong answer gives 4 points. The status stays `finish` until Nadia has played too.
  const first = await submit(camille, idbattle, response.questions, 1);
  expect(first.response.battle).toMatchObject({ status: 'finish', score: 4 });
  const second = await submit(nadia, idbattle, response.questions);
  expect(second.response.battle).toMatchObject({ status: 'won', score: 5 });
  // Nadia's 5 points beat 4, so Camille's view changes without any action of hers.
  expect(await statusOf(camille, idbattle)).toBe('lost');
  expect(await submit(camille, idbattle, response.questions)).toMatchObject({
    code: 'KO',
    message: 'KO-BATTLE-PLAYED',
  });
});

// Each row has the expected message, the rest of the test's name and the steps. The steps must
// return the answer to the last challenge, the one that is refused; the test checks only that one.
test.each<[string, string, (token: Sent) => Promise<{ message: string }>]>([
  ['KO-COUNT', 'nobody', (token) => challenge(token, [])],
  ['KO-OPPONENTS', 'an anonymous member', (token) => challenge(token, [AWA])],
  [
    'KO-BATTLE-OPPONENTS-WAITING',
    "a colleague who hasn't answered yet",
    async (token) => {
      // The first challenge is accepted and stays open, which blocks the second.
      await challenge(token, [ANTOINE]);
      return challenge(token, [ANTOINE]);
    },
  ],
  [
    'KO-BATTLE-OPPONENTS-READY',
    'a colleague whose battle the member let expire',
    async (token) => {
      // One hour past the 72 at which battles expire. Without this step, the second challenge
      // would get the refusal of the row above.
      await challenge(token, [ANTOINE]);
      await settings({ battles_age: 73 * HOUR });
      return challenge(token, [ANTOINE]);
    },
  ],
  [
    'KO-DAILY-LIMIT-OPPONENT',
    'the same colleague a fourth time',
    async (token) => {
      // Three battles have to be over at once, because an open one against the same colleague
      // would be refused for another reason.
      await settings({ battles_end: ['won', 'won', 'won'] });
      for (let time = 0; time < 3; time++) await play(token, [ANTOINE]);
      return challenge(token, [ANTOINE]);
    },
  ],
  [
    'KO-DAILY-LIMIT-BATTLE-VERSUS',
    'more colleagues than allowed per day',
    async (token) => {
      // With a limit of one, the second challenge is already too many. It goes to somebody else,
      // so that the open first battle isn't the reason for the refusal.
      await settings({ settings: { battles_versus_limit_daily: '1' } });
      await challenge(token, [ANTOINE]);
      return challenge(token, [SOFIA]);
    },
  ],
  [
    'KO-DAILY-LIMIT-BATTLE-MULTIPLE',
    'more groups than allowed per day',
    async (token) => {
      // Two opponents make it a group, which has a limit of its own. The groups share nobody.
      await settings({ settings: { battles_multiple_limit_daily: '1' } });
      await challenge(token, [ANTOINE, SOFIA]);
      return challenge(token, [MANON, LOUISE]);
    },
  ],
  [
    'KO-DAILY-LIMIT-BATTLE-POS',
    'more shops than allowed per day',
    async (token) => {
      // 3 and 4 are shops here, not members.
      await settings({ settings: { battles_pos_limit_daily: '1' } });
      await challenge(token, [3], 'pos');
      return challenge(token, [4], 'pos');
    },
  ],
  [
    'KO-FAILED-CREATE',
    'anybody after only two lessons',
    async () => challenge(await signIn('chloe.nguyen@voltane.example'), [ANTOINE]),
  ],
])('%s for a challenge to %s', async (message, _, run) => {
  // Signs in as the default member; the last row ignores that token and signs in as somebody else.
  expect(await run(await signIn())).toMatchObject({ status: 400, code: 'KO', message });
});
