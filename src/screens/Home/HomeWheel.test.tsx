import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import type { RawPrize } from '@/records/feed';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import HomeWheel from './HomeWheel';

const prize = (idachievement: number, title: string) => ({
  idachievement,
  title,
  code: 'lessons_medal',
  reward: { xp: 10 * idachievement },
});
const [battle, medal] = [prize(1, 'Win a battle'), prize(2, 'Earn a medal')];
const day = { completed: 'no', achievements: [battle, medal] } as const;

async function setUp(played: unknown, today: object = day, prizes: object[] = [battle, medal]) {
  const answers: Record<string, unknown> = {
    '/ChallengesDay/play': played,
    '/ChallengesDay/get': { response: today },
  };
  const route = {
    name: ROUTES.APP.HOME.WHEEL,
    params: { day: { ...day, achievements: prizes as RawPrize[] } },
  };
  const drawn = await renderScreen(route, HomeWheel, answers);
  const wheel = () => screen.queryByRole('button', { name: 'turn the wheel' });
  const turn = () => userEvent.press(screen.getByRole('button', { name: 'turn the wheel' }));
  const plays = () =>
    drawn.requests.filter(({ route: asked }) => asked === '/ChallengesDay/play').length;
  return { answers, wheel, turn, plays };
}

it('shows no prize if the request fails, and can be turned again', async () => {
  const { answers, wheel, turn } = await setUp(() => Promise.reject(new Error()));
  await turn();
  expect(await screen.findByText('Please check your internet connection')).toBeOnTheScreen();
  expect(screen.queryByText('Challenge accepted?')).toBeNull();
  answers['/ChallengesDay/play'] = { response: { achievement: medal } };
  await turn();
  expect(await screen.findByText('Earn a medal')).toBeOnTheScreen();
  expect(wheel()).toBeNull();
});

it('shows the prize already won today if another turn is refused', async () => {
  const { turn } = await setUp(refusal('No'), { ...day, achievement: battle });
  await turn();
  expect(await screen.findByText('Win a battle')).toBeOnTheScreen();
});

it('turns only once on a double tap', async () => {
  let arrive = () => {};
  const late = new Promise((resolve) => {
    arrive = () => resolve({ response: { achievement: medal } });
  });
  const { turn, plays } = await setUp(() => late);
  await turn();
  await turn();
  await act(async () => arrive());
  expect(await screen.findByText('Earn a medal')).toBeOnTheScreen();
  expect(plays()).toBe(1);
});

it('shows no points for a prize that has none', async () => {
  const double = { ...battle, idachievement: 3, title: 'Double your points', reward: null };
  const { turn } = await setUp({ response: { achievement: double } }, day, [medal, double]);
  await turn();
  expect(await screen.findByText('Double your points')).toBeOnTheScreen();
  expect(screen.getAllByText(/XP/)).toHaveLength(1);
});

it.each([
  ['a challenge', { completed: 'yes' as const, achievement: battle }],
  ['a present', { achievement: { ...battle, code: 'members_rewards' } }],
])("uses the company's own text for the points won by %s", async (_what, won) => {
  const language_settings = { home_wheel_completed_rewards: 'Your wallet: {{xp}} more' };
  const held = { auth: { data: { isAuthenticated: true, currentMember: { idmember: 1 } } } };
  const { store } = await renderScreen(
    {
      name: ROUTES.APP.HOME.WHEEL,
      params: { day: { ...day, achievements: [battle, medal], ...won } },
    },
    HomeWheel,
    { '/Home/launchV2': { response: { language_settings } } },
    { 'persist:root': JSON.stringify(held) },
  );
  await act(async () => void (await store.dispatch(actions.auth.launch())));
  expect(screen.getByText('Your wallet: 10 more')).toBeOnTheScreen();
});
