import { act, screen } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import type { RawQuizMedal } from '@/records/quiz';
import { actions } from '@/state/domains';
import { drawScreen } from '@/testing/drawScreen';
import LearningQuizResult from './LearningQuizResult';

const { RESULT } = ROUTES.APP.LEARNING.QUIZ;

const medals: RawQuizMedal[] = [
  { name: 'BRONZE', xp: 30, coins: 0, score: 8 },
  { name: 'SILVER', xp: 60, coins: 0, score: 9 },
];

/** The screen, once it has what it is opened with. */
const Opened = () => (useParams(RESULT).answer ? <LearningQuizResult /> : null);

async function show(score: number, medal?: RawQuizMedal['name'], isChallenge?: boolean) {
  const drawn = await drawScreen(RESULT, Opened, {
    '/Home/launchV2': {
      member_key_points: {},
      response: { timestamp: 1, member: {}, settings: { learning_share_switch: 'yes' } },
    },
  });
  await act(async () => void (await drawn.store.dispatch(actions.auth.launch())));
  const response = { score, questions_correct_count: score, questions_count: 10 };
  const event = medal && { code: 'LESSON_MEDAL' as const, event_params: { medal } };
  await act(async () =>
    go(RESULT, {
      idlesson: 9,
      isChallenge,
      page: { attempt: 0, quizz: { idquizz: 5, title: '', medal: 'NONE', questions: [] }, medals },
      answer: { response, events: event ? [event] : [] },
    }),
  );
}

it.each<[string, Parameters<typeof show>, texts: string[], way: string]>([
  ['a new medal', [9, 'SILVER'], ['You just won a silver medal!', '+60XP'], 'Share this lesson'],
  ['a medal won before', [8], ['already won'], 'Share this lesson'],
  ['a defeat', [7], ['Oops...', '7 / 10'], 'Do it again'],
  ['a lost challenge', [3, undefined, true], ['Oops...'], 'Go to the Ranking'],
])('%s', async (_name, run, texts, way) => {
  await show(...run);
  expect(await screen.findByRole('button', { name: way })).toBeOnTheScreen();
  for (const text of texts)
    expect(await screen.findByText(new RegExp(text.replace('+', '\\+')))).toBeOnTheScreen();
  expect(screen.queryAllByText(/^\+\d+XP/)).toHaveLength(run[1] ? 1 : 0);
});
