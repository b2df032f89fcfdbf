/** @jest-environment node */
import { withServer } from '../testClient.ts';

const { post, signIn } = withServer();

/** The random number that selects this challenge. */
const CHALLENGE_A_COLLEAGUE = 0.7;

test('the wheel gives one challenge a day, and points once it is met', async () => {
  const token = await signIn();
  const day = async () => (await post('/ChallengesDay/get', token)).response;
  const xp = async () => (await post('/Notifications/getList', token)).member_key_points.xp;
  const card = async () => {
    const { response } = await post('/Feeds/getListV3', token);
    return response.find(({ code }: { code: string }) => code === 'challenge_wheel').data;
  };
  const { achievements, ...unturned } = await day();
  expect(unturned).toEqual({ completed: 'no' });
  expect(await card()).toEqual({ achievement: null });

  const chance = jest.spyOn(Math, 'random').mockReturnValue(CHALLENGE_A_COLLEAGUE);
  const { achievement } = (await post('/ChallengesDay/play', token)).response;
  chance.mockRestore();
  expect(achievements).toContainEqual(achievement);
  expect(await day()).toMatchObject({ completed: 'no', achievement });
  expect((await post('/ChallengesDay/play', token)).status).toBe(400);

  const before = await xp();
  const { response } = await post('/Battles/randomOpponents', { ...token, type: 'members' });
  const [{ idmember }] = response.opponents;
  await post('/Battles/create', { ...token, type: 'member', 'opponents[0]': idmember });
  expect(await card()).toEqual({ achievement: { ...achievement, completed: 'yes' } });
  expect(await xp()).toBe(before + achievement.reward.xp);
});

test('a newcomer gets no challenge that is still out of reach', async () => {
  const token = await signIn('ines.delacroix@voltane.example');
  // 0 selects the first challenge, to win a battle.
  const chance = jest.spyOn(Math, 'random').mockReturnValue(0);
  const { achievement } = (await post('/ChallengesDay/play', token)).response;
  chance.mockRestore();
  expect(achievement).toMatchObject({ code: 'lessons_medal' });
});
