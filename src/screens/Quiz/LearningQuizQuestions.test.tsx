import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { drawScreen } from '@/testing/drawScreen';
import { refusal } from '@/testing/fakeServer';
import { pause } from '@/testing/pause';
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

/** The screen, once it has what it is opened with. */
const Opened = () => (useParams(QUESTIONS).page ? <LearningQuizQuestions /> : null);

const press = (name: string, role = 'button') => userEvent.press(screen.getByRole(role, { name }));

async function answer(name: string) {
  await press(name, 'radio');
  await press('Validate your answer');
}

it('plays the quiz of a challenge, which is kept nowhere and counts for no lesson', async () => {
  const answers: Record<string, unknown> = { '/Quizzes/submit': refusal('KO') };
  const { store, requests, opened } = await drawScreen(QUESTIONS, Opened, answers);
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
