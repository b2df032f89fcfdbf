import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { refusal } from '@/testing/fakeServer';
import { pause } from '@/testing/pause';
import { renderScreen } from '@/testing/renderScreen';
import LearningQuizQuestions from './LearningQuizQuestions';

const { QUESTIONS, RESULT } = ROUTES.APP.LEARNING.QUIZ;

const questions = ['One?', 'Two?'].map((question, index) => ({
  ...{ idquestion: index + 11, type: 'BINARY' as const, question, picture: null },
  metadata: { lesson: `Lesson ${index + 1}`, brand: 'Aurevia' },
  answers: ['Yes', 'No'].map((answer, id) => ({ idanswer: id + 1, answer, picture: null })),
  correction: { answers: [1] },
}));
const quizz = { idquizz: 5, title: 'Quiz', medal: 'NONE' as const, questions };
const page = { attempt: 0, medals: [], quizz };

/** The page under test, drawn once its route has params. */
const Opened = () => (useParams(QUESTIONS).page ? <LearningQuizQuestions /> : null);

const press = (name: string, role = 'button') => userEvent.press(screen.getByRole(role, { name }));

async function answer(name: string) {
  await press(name, 'radio');
  // Wait for the double-tap guard of the button.
  await pause();
  await press('Validate your answer');
}

it("doesn't save the quiz of a challenge, nor count it for a lesson", async () => {
  const answers: Record<string, unknown> = { '/Quizzes/submit': refusal('KO') };
  const { store, requests, opened } = await renderScreen(QUESTIONS, Opened, answers);
  await act(async () => go(QUESTIONS, { page, challenge: { picture: null } }));
  expect(screen.getByText(/^Lesson 1/)).toBeOnTheScreen();
  await answer('Yes');
  await press('Next question');
  expect(screen.getByText('Right answer')).toBeOnTheScreen();
  await pause();
  await press('Next question');
  expect(screen.getByText(/^Lesson 2/)).toBeOnTheScreen();
  await answer('No');
  await pause();
  await press('Validate the quiz');
  expect(store.getState().products.data.savedQuizz).toEqual([]);

  answers['/Quizzes/submit'] = { response: {} };
  await press('Validate the quiz');
  expect(opened()?.name).toBe(RESULT);
  const sent = requests.filter(({ route }) => route === '/Quizzes/submit');
  expect(sent.map(({ body }) => [body.idlesson, body.answers])).toEqual(
    Array(2).fill([undefined, { 11: [1], 12: [2] }]),
  );
});

it('resumes a saved run with its validated answers, and deletes it once it is sent', async () => {
  const answers = { '/Quizzes/submit': { response: {} } };
  const first = await renderScreen(QUESTIONS, Opened);
  await act(async () => go(QUESTIONS, { page, idlesson: 9 }));
  await answer('Yes');
  const { savedQuizz } = first.store.getState().products.data;
  await first.unmount();

  const products = { data: { savedQuizz } };
  const held = { 'persist:root': JSON.stringify({ products }) };
  const { store, requests, opened } = await renderScreen(QUESTIONS, Opened, answers, held);
  const saved = () => store.getState().products.data.savedQuizz;
  await act(async () => go(QUESTIONS, { page, idlesson: 9 }));
  await pause();
  await press('Next question');
  expect(saved()).toMatchObject([{ id: 5, step: 1 }]);
  await answer('No');
  await pause();
  await press('Validate the quiz');
  const sent = requests.find(({ route }) => route === '/Quizzes/submit')?.body;
  expect(sent).toMatchObject({ idlesson: 9, answers: { 11: [1], 12: [2] } });
  expect(Object.keys(sent?.durations as object)).toEqual(['11', '12']);
  expect(saved()).toEqual([]);
  expect(opened()?.params).toMatchObject({ medalBefore: undefined });
});

it('resends a run whose result was lost, and remembers the medal held before', async () => {
  const run = { id: 5, step: 1, answers: { 11: [1], 12: [2] }, medalBefore: 'BRONZE' };
  // The clock was put back during the first question.
  const products = { data: { savedQuizz: [{ ...run, durations: { 11: -3600, 12: 4 } }] } };
  const held = { 'persist:root': JSON.stringify({ products }) };
  const answers = { '/Quizzes/submit': { response: {} } };
  const { store, requests, opened } = await renderScreen(QUESTIONS, Opened, answers, held);
  const since = { ...page, quizz: { ...quizz, medal: 'GOLD' as const } };
  await act(async () => go(QUESTIONS, { page: since, idlesson: 9 }));
  expect(opened()).toMatchObject({ name: RESULT, params: { medalBefore: 'BRONZE' } });
  expect(requests[0]?.body).toMatchObject({ durations: { 11: 0, 12: 4 } });
  expect(store.getState().products.data.savedQuizz).toEqual([]);
});
