import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import type { Body } from '@/services/wire';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import ToolboxChallengeStep from './ToolboxChallengeStep';

// Turns off the guard against double taps: the test presses faster than a finger.
jest.mock('@/utils/useIsStable', () => ({ useIsStable: () => true }));

const { STEP, VALIDATE } = ROUTES.APP.TOOLBOX.CHALLENGE_MANAGER;

const BUILD = '/ChallengesTeam/build';
const CREATE = '/ChallengesTeam/create';

const scopes = {
  1: { filters_lessons: 'on', filters_brands: 'on', filters_categories_stores: 'on' },
  // 0: no minimum or maximum number of questions.
  2: { filters_questions: 'on', min_questions: 0, max_questions: 0 },
};

const question = (category: number, at: number) => ({
  idquizz_question: category * 100 + at,
  // The last one consists of pictures.
  question: at < 6 ? `Question ${category}.${at}` : null,
  category: '',
  lesson: '',
});

/** Two categories, each with a lesson, six questions and a brand of its own. */
function build({ idachievement, idcategory_store }: Body) {
  const ids = (idcategory_store as number[] | undefined) ?? [];
  const chosen = ids.length ? ids : [1, 2];
  const goal = idachievement as 1 | 2 | undefined;
  return {
    response: {
      achievements: [
        { idachievement: 1, title: 'Lessons' },
        { idachievement: 2, title: 'Quiz' },
      ],
      members: [{ idmember: 7, username: 'ada', firstname: 'Ada', lastname: 'Byron' }],
      ...(goal && {
        // The first goal has all four switches on.
        settings: { filters_questions: 'on', min_questions: 5, max_questions: 20, ...scopes[goal] },
        categories_stores: [1, 2].map((id) => ({
          idcategory_store: id,
          category: `Category ${id}`,
          lessons: 1,
        })),
        brands: chosen.map((id) => ({ idbrand: id, brand: `Brand ${id}`, lessons: 1 })),
        lessons: chosen.map((id) => ({ idlesson: id, title: `Lesson ${id}`, brand: '' })),
        questions: ids.flatMap((id) => [1, 2, 3, 4, 5, 6].map((at) => question(id, at))),
      }),
    },
  };
}

const auth = { data: { isAuthenticated: true, currentMember: { idmember: 1 } } };

async function setUp(answers: Record<string, unknown> = {}) {
  const server: Record<string, unknown> = {
    [BUILD]: build,
    [CREATE]: { response: {} },
    '/ChallengesImages/getList': { response: [{ idachievement_image: 3, picture: 'a.png' }] },
    ...answers,
  };
  const held = { 'persist:root': JSON.stringify({ auth }) };
  const drawn = await renderScreen(STEP, ToolboxChallengeStep, server, held);
  return {
    ...drawn,
    answers: server,
    created: () => drawn.requests.find(({ route }) => route === CREATE)?.body,
  };
}

const choose = async (role: 'radio' | 'checkbox', name: string | RegExp) =>
  userEvent.press(await screen.findByRole(role, { name }));
const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));

async function pickLesson() {
  await choose('radio', 'Lessons');
  await press(/perimeter/);
  await choose('checkbox', /Category 2/);
  await choose('checkbox', /Lesson 2/);
}

async function describe() {
  await userEvent.type(screen.getByLabelText('A title'), 'Sound');
  await userEvent.type(screen.getByLabelText('A description'), 'Who knows most?');
  await choose('radio', /illustration/);
}

async function send() {
  await press(/Validate your challenge/);
  await press(/send your challenge/);
  await choose('checkbox', /All colleagues/);
  await press('To send');
}

it('sends the lessons that were picked from the chosen category, and no questions', async () => {
  const { created, opened } = await setUp();
  await pickLesson();
  expect(screen.queryByRole('checkbox', { name: /Lesson 1/ })).toBeNull();
  // The server sent no counts for this lesson.
  expect(screen.getByText('0/0')).toBeOnTheScreen();
  await press(/Configure/);
  await describe();
  await send();
  expect(created()).toMatchObject({
    idachievement: 1,
    idcategory_store: [2],
    idlesson: [2],
    idmember: [7],
    idquizz_question: [],
    title: 'Sound',
    duration: 5,
    idachievement_picture: 3,
  });
  expect(opened()?.name).toBe(VALIDATE);
});

it('needs no picture if the server refuses them', async () => {
  const { created } = await setUp({ '/ChallengesImages/getList': refusal('None') });
  await pickLesson();
  await press(/Configure/);
  await userEvent.type(screen.getByLabelText('A title'), 'Sound');
  await userEvent.type(screen.getByLabelText('A description'), 'Who knows most?');
  await send();
  expect(created()).toMatchObject({ title: 'Sound' });
});

it('keeps deleted questions out, up to the last step', async () => {
  const { created } = await setUp();
  await choose('radio', 'Quiz');
  await press(/perimeter/);
  await choose('checkbox', /Category 1/);
  await press('Delete: Question 1.2');
  await press('Yes ?');
  await press(/Configure/);
  await describe();
  await press(/Validate your challenge/);
  await screen.findByText('Mega Quiz - 5 Questions');
  await press('Back');
  await send();
  expect(created()).toMatchObject({ idquizz_question: [101, 103, 104, 105, 106] });
});

it('asks for confirmation again if a deleted question comes back', async () => {
  await setUp();
  await choose('radio', 'Quiz');
  await press(/perimeter/);
  await choose('checkbox', /Category 1/);
  await press('Delete: Question 1.2');
  await press('Yes ?');
  expect(screen.queryByText('Question 1.2')).toBeNull();
  await press(/Relaunch/);
  expect(await screen.findByRole('button', { name: 'Delete: Question 1.2' })).toBeOnTheScreen();
});

it('shows an error if new questions do not load, and keeps the old ones', async () => {
  const { answers } = await setUp();
  await choose('radio', 'Quiz');
  await press(/perimeter/);
  await choose('checkbox', /Category 1/);
  answers[BUILD] = refusal('No');
  await press(/Relaunch/);
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeOnTheScreen();
  expect(screen.getByText('Question 1.1')).toBeOnTheScreen();
});

it('shows the lessons of the latest choice, even if an older answer comes last', async () => {
  const late: (() => void)[] = [];
  await setUp({
    [BUILD]: (body: Body) =>
      String(body.idcategory_store) === '1'
        ? new Promise((resolve) => late.push(() => resolve(build(body))))
        : build(body),
  });
  await choose('radio', 'Lessons');
  await press(/perimeter/);
  await choose('checkbox', /Category 1/);
  await choose('checkbox', /Category 2/);
  await screen.findByRole('checkbox', { name: /Lesson 2/ });
  await act(async () => {
    for (const arrive of late) arrive();
  });
  expect(screen.getByRole('checkbox', { name: /Lesson 2/ })).toBeOnTheScreen();
});

it.each([
  ['it is running', 'Sound', 1],
  ['only another one is running', 'Light', 2],
])('never creates a challenge twice after a lost answer: %s', async (_what, title, times) => {
  const creations: Body[] = [];
  const { opened } = await setUp({
    [CREATE](body: Body) {
      if (creations.push(body) === 1) throw new Error('The connection is gone');
      return { response: {} };
    },
    '/ChallengesTeam/getList': { response: [{ title, create_member: { idmember: 1 } }] },
  });
  await pickLesson();
  await press(/Configure/);
  await describe();
  await send();
  expect(opened()?.name).toBe(STEP);
  await press('To send');
  expect(creations).toHaveLength(times);
  expect(opened()?.name).toBe(VALIDATE);
});

it('sends a challenge again even if the manager closes the steps meanwhile', async () => {
  const running = Promise.withResolvers();
  const creations: Body[] = [];
  const { unmount } = await setUp({
    [CREATE](body: Body) {
      if (creations.push(body) === 1) throw new Error('The connection is gone');
      return { response: {} };
    },
    '/ChallengesTeam/getList': () => running.promise,
  });
  await pickLesson();
  await press(/Configure/);
  await describe();
  await send();
  await press('To send');
  await unmount();
  await act(async () => running.resolve({ response: [] }));
  expect(creations).toHaveLength(2);
});
