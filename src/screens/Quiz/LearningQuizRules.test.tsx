import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { back, go, push } from '@/navigation/navigate';
import type { Body } from '@/services/wire';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import LearningQuizRules from './LearningQuizRules';

const { QUESTIONS, RULES } = ROUTES.APP.LEARNING.QUIZ;

const pageOf = (idquizz: unknown) => ({
  attempt: 0,
  medals: [],
  quizz: { idquizz, title: '', questions: [{ idquestion: 1, type: 'CHAT', answers: [] }] },
});

it('never starts the quiz that was open before', async () => {
  let answer = (_quiz: object) => {};
  const late = new Promise<object>((resolve) => {
    answer = resolve;
  });
  const { opened } = await renderScreen(
    { name: RULES, params: { idquizz: 5 } },
    LearningQuizRules,
    {
      '/Quizzes/get': ({ idquizz }: Body) => (idquizz === 5 ? { response: pageOf(5) } : late),
    },
  );
  const start = { name: "Let's go!" };
  expect(await screen.findByRole('button', start)).toBeOnTheScreen();
  await act(async () => go(RULES, { idquizz: 6 }));
  expect(screen.queryByRole('button', start)).toBeNull();
  await act(async () => answer({ response: pageOf(6) }));
  await userEvent.press(await screen.findByRole('button', start));
  expect(opened()).toMatchObject({ name: QUESTIONS, params: { page: pageOf(6) } });
});

it.each([
  ['1', 'This is your try number 2'],
  [undefined, 'This is your first try'],
])('after %j tries: "%s"', async (attempt, text) => {
  await renderScreen({ name: RULES, params: { idquizz: 5 } }, LearningQuizRules, {
    '/Quizzes/get': { response: { ...pageOf(5), attempt } },
  });
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

it.each([
  ['starts', 'the server is unreachable', undefined, 1],
  ['refuses', 'it no longer exists', refusal('KO'), 0],
])('%s a quiz loaded earlier if %s', async (_does, _when, answer, starts) => {
  const params = { idquizz: 5, page: pageOf(5) as never };
  const { requests } = await renderScreen({ name: RULES, params }, LearningQuizRules, {
    '/Quizzes/get': answer,
  });
  expect(requests.filter(({ route }) => route === '/Quizzes/get')).toEqual([]);
  await act(async () => push(QUESTIONS, { page: pageOf(5) } as never));
  await act(async () => back());
  expect(screen.queryAllByRole('button', { name: "Let's go!" })).toHaveLength(starts);
  expect(screen.queryAllByText("This isn't available any more")).toHaveLength(1 - starts);
});

it('names a lesson that is not in the database yet', async () => {
  await renderScreen({ name: RULES, params: { idquizz: 5, idlesson: 9 } }, LearningQuizRules, {
    '/Quizzes/get': { response: pageOf(5) },
    '/Lessons/getListV2': { response: [{ lesson: { idlesson: 9, title: 'Choosing' } }] },
  });
  expect(await screen.findByText('Choosing')).toBeOnTheScreen();
});
