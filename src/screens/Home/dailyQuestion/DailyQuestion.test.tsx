import { act, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState } from 'react-native';
import { Button } from '@/components/common/Button';
import { Modal } from '@/components/common/Modal';
import { ROUTES } from '@/constants/routes';
import { back, go } from '@/navigation/navigate';
import { useOpen } from '@/navigation/open/useOpen';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import { DailyQuestion } from './DailyQuestion';
// Load the question's view before a test's timeout starts.
import './DailyQuestionView';
import { useDailyQuestion } from './useDailyQuestion';

// iOS queues modals anyway: use the Android version, so that Home itself has to wait.
jest.mock('@/components/common/modal/ModalQueue', () =>
  jest.requireActual('@/components/common/modal/ModalQueue.tsx'),
);

const question = {
  idquestion: 5,
  type: 'CHAT',
  question: 'Which one?',
  answers: [
    { idanswer: 51, answer: 'This', picture: null },
    { idanswer: 52, answer: 'That', picture: null },
  ],
  correction: { answers: [51] },
  lesson: { idlesson: 1, title: 'Choosing' },
};

const Home = () => <DailyQuestion {...useDailyQuestion()} open={useOpen('home_view')} />;
/** Home under a menu that the member has opened. */
function UnderMenu() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <Modal isVisible={isOpen} onClose={() => {}} label="Menu">
        <Button label="Leave" onPress={() => setIsOpen(false)} />
      </Modal>
      <Home />
    </>
  );
}

const press = (name: string | RegExp, role = 'button') =>
  userEvent.press(screen.getByRole(role, { name }));

type Answers = Record<string, unknown>;

async function answer(
  submit: unknown,
  asked: object = question,
  before?: (answers: Answers) => Promise<void>,
) {
  const answers: Answers = {
    '/Question/get': { response: { xp_earned: 15, question: asked } },
    '/Question/submit': submit,
  };
  const drawn = await renderScreen(ROUTES.APP.HOME.BONUS, Home, answers);
  await userEvent.press(await screen.findByRole('checkbox', { name: 'This' }));
  await before?.(answers);
  await press('Validate your answer');
  const sent = () => drawn.requests.filter(({ route }) => route === '/Question/submit');
  return { answers, sent };
}

it('promises no points until the answer is sent, and offers a retry', async () => {
  const { answers, sent } = await answer(() => Promise.reject(new Error()));
  expect(await screen.findByText('Please check your internet connection')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Get my XP' })).toBeNull();
  answers['/Question/submit'] = { response: {} };
  await press('Try again');
  await press('Get my XP');
  expect(screen.getByText('Well done, you win 15 XP!')).toBeOnTheScreen();
  expect(sent().map(({ body }) => body)).toMatchObject(
    Array(2).fill({ idquizz_question: 5, answers: [51] }),
  );
});

it('counts an answer as sent if the server no longer asks the question', async () => {
  const { answers, sent } = await answer(() => Promise.reject(new Error()));
  answers['/Question/get'] = { response: { xp_earned: 0, question: [] } };
  answers['/Question/submit'] = refusal('KO-QUESTION-UNKNOWN');
  await press('Try again');
  await press('Get my XP');
  expect(screen.getByText('Well done, you win 15 XP!')).toBeOnTheScreen();
  expect(sent()).toHaveLength(1);
});

it('keeps showing the solution when the day ends, even just before the answer', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const date = jest.spyOn(Date.prototype, 'toDateString');
  const next = { ...question, idquestion: 6, question: 'And now?' };
  const tomorrow = Promise.withResolvers<unknown>();
  async function endDay(day: string) {
    date.mockReturnValue(day);
    await act(async () => {
      for (const [, tell] of listen.mock.calls) tell('active');
    });
  }
  const { answers } = await answer({ response: {} }, question, async (held) => {
    held['/Question/get'] = () => tomorrow.promise;
    await endDay('Tomorrow');
  });
  await act(async () => tomorrow.resolve({ response: { xp_earned: 15, question: next } }));
  expect(screen.getByText('Which one?')).toBeOnTheScreen();
  answers['/Question/get'] = { response: { xp_earned: 15, question: next } };
  await endDay('The day after');
  jest.restoreAllMocks();
  expect(screen.getByText('Which one?')).toBeOnTheScreen();
});

it("keeps an unsent answer for a retry, but doesn't let the member change it", async () => {
  const { answers, sent } = await answer(() => Promise.reject(new Error()));
  await screen.findByText('Please check your internet connection');
  await press('Close');
  await act(async () => go(ROUTES.APP.LEARNING.HOME));
  answers['/Question/submit'] = { response: {} };
  await act(async () => back());
  expect(await screen.findByText(/^Your answers are kept/)).toBeOnTheScreen();
  await press(/That/, 'checkbox');
  await press('Try again');
  await press('Get my XP');
  expect(sent().at(-1)?.body).toMatchObject({ answers: [51] });
});

it("doesn't resend a pending answer that arrives after the question has reopened", async () => {
  const late = Promise.withResolvers<unknown>();
  const { sent } = await answer(() => late.promise);
  await press('Close');
  await act(async () => go(ROUTES.APP.LEARNING.HOME));
  await act(async () => back());
  expect(await screen.findByText(/^Your answers are kept/)).toBeOnTheScreen();
  await act(async () => late.resolve({ response: {} }));
  await press('Get my XP');
  expect(screen.getByText('Well done, you win 15 XP!')).toBeOnTheScreen();
  expect(sent()).toHaveLength(1);
});

it('promises no points for a refused answer', async () => {
  await answer(refusal('No'));
  expect(await screen.findByText('Oops, something went wrong')).toBeOnTheScreen();
  await userEvent.press(screen.getAllByRole('button', { name: 'Close' }).at(-1) as never);
  expect(screen.queryByText('Which one?')).toBeNull();
});

it('waits until the menu over Home is closed', async () => {
  const answers = { '/Question/get': { response: { xp_earned: 15, question } } };
  await renderScreen(ROUTES.APP.HOME.BONUS, UnderMenu, answers);
  await expect(screen.findByText('Which one?', {}, { timeout: 200 })).rejects.toThrow();
  await press('Leave');
  expect(await screen.findByText('Which one?')).toBeOnTheScreen();
});

it("doesn't cover the next page that the member opens", async () => {
  const answers = { '/Question/get': { response: { xp_earned: 15, question } } };
  await renderScreen(ROUTES.APP.HOME.BONUS, Home, answers);
  await userEvent.press(await screen.findByRole('checkbox', { name: 'This' }));
  await act(async () => go(ROUTES.APP.LEARNING.HOME));
  expect(screen.queryByText('Which one?', { includeHiddenElements: true })).toBeNull();
  await act(async () => back());
  expect(await screen.findByRole('checkbox', { name: 'This' })).toBeChecked();
});

it("doesn't come back once it is answered, even before the server confirms it", async () => {
  const { answers } = await answer({ response: {} });
  answers['/Question/get'] = () => Promise.reject(new Error());
  await press('Get my XP');
  await press('Get my XP');
  await act(async () => go(ROUTES.APP.LEARNING.HOME));
  await act(async () => back());
  await expect(screen.findByText('Which one?', {}, { timeout: 500 })).rejects.toThrow();
});

it.each([
  ['links to the lesson of its question', question, 1],
  ['shows no link if the question has no lesson', { ...question, lesson: undefined }, 0],
])('%s', async (_, asked, ways) => {
  await answer({ response: {} }, asked);
  await press('Get my XP');
  expect(screen.queryAllByRole('button', { name: 'Read the product sheet' })).toHaveLength(ways);
});
