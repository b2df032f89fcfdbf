import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import type { Body } from '@/services/wire';
import type { NewChallenge } from '@/state/challenges/challenges';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import ToolboxChallengeManager from './ToolboxChallengeManager';

const { MANAGER, STEP } = ROUTES.APP.TOOLBOX.CHALLENGE_MANAGER;
const LIST = '/ChallengesTeam/getList';
const CREATE = 'Create a challenge';

const challenge = { idachievement: 5, title: 'Sound week', description: '', picture: '' };

/** Opens the page for a manager who may create challenges. */
async function setUp(answers: Record<string, unknown>) {
  const all: Record<string, unknown> = {
    '/Member/profile': {
      response: { member: { idmember: 1 } },
      member_key_points: { can_create_challenge_team: 'yes', is_manager: 'yes' },
    },
    ...answers,
  };
  const drawn = await renderScreen(MANAGER, ToolboxChallengeManager, all);
  await act(
    async () => void (await drawn.store.dispatch(actions.auth.getProfile({ idmember: 1 }))),
  );
  return { ...drawn, answers: all };
}

it('opens a new challenge only after checking that none is running', async () => {
  let answer = (_: unknown) => {};
  const running = new Promise((resolve) => {
    answer = resolve;
  });
  const { opened } = await setUp({
    [LIST]: ({ status }: Body) => (status === 'in_progress' ? running : { response: [] }),
  });
  await userEvent.press(screen.getByRole('button', { name: CREATE }));
  expect(opened()?.name).toBe(MANAGER);
  await act(async () => answer({ response: [] }));
  await userEvent.press(screen.getByRole('button', { name: CREATE }));
  expect(opened()?.name).toBe(STEP);
});

it('offers no new challenge while one is running', async () => {
  await setUp({
    [LIST]: ({ status }: Body) => ({ response: status === 'in_progress' ? [challenge] : [] }),
  });
  expect(screen.getByText('Current challenge')).toBeOnTheScreen();
  expect(screen.getByText(/you can create another/)).toBeOnTheScreen();
  // The author is unknown, so "By" is left out.
  expect(screen.queryByText(/^By/)).toBeNull();
  expect(screen.queryByRole('button', { name: CREATE })).toBeNull();
});

it('shows a challenge that was still being sent when its steps were closed', async () => {
  const running: object[] = [];
  const { store } = await setUp({
    [LIST]: ({ status }: Body) => ({ response: status === 'in_progress' ? running : [] }),
    '/ChallengesTeam/create': () => {
      running.push(challenge);
      return { response: {} };
    },
  });
  expect(screen.getByRole('button', { name: CREATE })).toBeOnTheScreen();
  await act(async () => void (await store.dispatch(actions.challenges.create({} as NewChallenge))));
  expect(await screen.findByText('Current challenge')).toBeOnTheScreen();
});

it('allows a new challenge even if the server refuses the list', async () => {
  const { opened } = await setUp({ [LIST]: refusal('None') });
  await userEvent.press(screen.getByRole('button', { name: CREATE }));
  expect(opened()?.name).toBe(STEP);
});

it('does not take a refused list for an empty one', async () => {
  const { answers } = await setUp({ [LIST]: refusal('No') });
  expect(screen.queryByText(/Be the first/)).toBeNull();
  answers[LIST] = { response: [] };
  await userEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(screen.getByText(/Be the first/)).toBeOnTheScreen();
});
