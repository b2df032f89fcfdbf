/*
 * Renders the lesson video page in its full form and in its form without a player, both fed by the
 * same lesson. The first test checks the texts, the watched mark and the way to the quiz; the
 * second follows the playback clock second by second.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { renderScreen } from '@/testing/renderScreen';
import LearningVideo from './LearningVideo';
import LearningVideoRNVideo from './LearningVideoRNVideo';

const { QUIZ, VIDEO } = ROUTES.APP.LEARNING;

/**
 * The one chapter starts at 297 s, which is 4 × 60 + 57, and runs to the end at 300 s: hence
 * '04:57 - 05:00'.
 */
const video = {
  type: 'VIDEO',
  idvideo: 30,
  video: 'https://shop.example/lamp.m3u8',
  duration: 300,
  view: 12,
  likes: '3',
  timecode: [{ timecode: '297', title: 'Switch it on', description: '' }],
};

const server = {
  '/Lessons/getListV2': {
    response: [
      {
        lesson: { idlesson: 11, title: 'Light sells' },
        steps: [video, { type: 'QUIZZ', idquizz: 5 }],
      },
    ],
  },
};

it('marks the video of a lesson as watched, and links to the quiz', async () => {
  const { opened, store } = await renderScreen(
    { name: VIDEO, params: { idlesson: 11 } },
    LearningVideo,
    server,
  );
  expect(await screen.findByRole('heading', { name: 'Light sells' })).toBeOnTheScreen();
  expect(screen.getByText('04:57 - 05:00')).toBeOnTheScreen();
  expect(screen.getByRole('switch', { name: '3 likes' })).toBeOnTheScreen();
  // The id stored is that of the lesson, 11, not that of the video, 30.
  expect(store.getState().products.data.videos).toEqual([11]);
  await userEvent.press(screen.getByRole('button', { name: 'Go to the quiz' }));
  expect(opened()).toMatchObject({ name: QUIZ.RULES, params: { idlesson: 11, idquizz: 5 } });
});

it('runs the clock of a video without showing it', async () => {
  await renderScreen({ name: VIDEO, params: { idlesson: 11 } }, LearningVideoRNVideo, server);
  const play = await screen.findByRole('button', { name: 'Play' });
  // Switched on only after the page has loaded, so that loading runs on real timers.
  jest.useFakeTimers();
  const second = () => act(() => jest.advanceTimersByTimeAsync(1000));
  // Calls the handler directly, so no simulated press has to wait on the stopped clock.
  await act(() => play.props.onClick());
  await second();
  expect(screen.getByText('00:01')).toBeOnTheScreen();
  await act(() => screen.getByRole('button', { name: /^04:57/ }).props.onClick());
  // From 297 the clock goes to 298, then 299 and 300. At 300, the full duration, it returns to
  // 00:00 and the Play button is back.
  await second();
  expect(screen.getByText('04:58')).toBeOnTheScreen();
  await second();
  await second();
  expect(screen.getByText('00:00')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Play' })).toBeOnTheScreen();
});
