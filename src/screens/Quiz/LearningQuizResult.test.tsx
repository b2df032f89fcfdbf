import { act, screen } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import type { MedalCode } from '@/records/medal';
import type { QuizResultAnswer, RawQuizMedal } from '@/records/quiz';
import { actions } from '@/state/domains';
import { renderScreen } from '@/testing/renderScreen';
import LearningQuizResult from './LearningQuizResult';

const { RESULT } = ROUTES.APP.LEARNING.QUIZ;

const medals: RawQuizMedal[] = [
  { name: 'BRONZE', xp: 30, coins: 0, score: 8 },
  { name: 'SILVER', xp: 60, coins: 0, score: 9 },
];

/** The page under test, drawn once its route has params. */
const Opened = () => (useParams(RESULT).answer ? <LearningQuizResult /> : null);

type Run = {
  score: number;
  /** Name of the new medal, as the server sends it. */
  medal?: string;
  /** The medal held before, if the run was sent twice. */
  before?: MedalCode;
  isChallenge?: boolean;
};

async function show({ score, medal, before, isChallenge }: Run) {
  const drawn = await renderScreen(RESULT, Opened, {
    '/Home/launchV2': {
      member_key_points: {},
      response: { timestamp: 1, member: {}, settings: { learning_share_switch: 'yes' } },
    },
  });
  await act(async () => void (await drawn.store.dispatch(actions.auth.launch())));
  const response = { score, questions_correct_count: score, questions_count: 10 };
  const event = { code: 'LESSON_MEDAL', event_params: { medal } } as QuizResultAnswer['events'][0];
  await act(async () =>
    go(RESULT, {
      idlesson: 9,
      isChallenge,
      medalBefore: before,
      page: { attempt: 0, quizz: { idquizz: 5, title: '', questions: [] }, medals },
      answer: { response, events: medal ? [event] : [] },
    }),
  );
}

it.each<[string, Run, texts: string[], button: string]>([
  [
    'a new medal',
    { score: 9, medal: 'Silver' },
    ['You just won a silver medal!', '+60XP'],
    'Share this lesson',
  ],
  [
    'a new medal, although the first answer was lost',
    { score: 9, before: 'BRONZE' },
    ['You just won a silver medal!', '+60XP'],
    'Share this lesson',
  ],
  ['a medal won before', { score: 8 }, ['already won'], 'Share this lesson'],
  [
    'a medal won before, in a run sent twice',
    { score: 8, before: 'SILVER' },
    ['already won'],
    'Share this lesson',
  ],
  ['a defeat', { score: 7 }, ['Oops...', '7 / 10', 'Share it with your'], 'Do it again'],
  ['a won challenge', { score: 9, isChallenge: true }, ['Congrats!'], 'Go to the Ranking'],
])('%s', async (_name, run, texts, button) => {
  await show(run);
  expect(await screen.findByRole('button', { name: button })).toBeOnTheScreen();
  for (const text of texts)
    expect(await screen.findByText(new RegExp(text.replace('+', '\\+')))).toBeOnTheScreen();
  for (const [text, sign] of [
    ['+60XP', /^\+\d+XP/],
    ['already won', /already won/],
  ] as const)
    expect(screen.queryAllByText(sign)).toHaveLength(texts.includes(text) ? 1 : 0);
});
