import { lessonDetailGenerator, type RawLessonPage } from '@/records/lessonPage';
import { figuresOf, shareOf } from './figures';

test.each([
  [1, 3, 33],
  [2, 3, 67],
  [1, 8, 13],
  [0, 0, 0],
])('%d of %d medals are %d %%', (count, all, share) => {
  expect(shareOf(count, all)).toBe(share);
});

test('figures sent as strings are rounded, and missing ones are a dash instead of 0', () => {
  const total = { quizz_score_average: 7.6, quizz_duration_average: '61.2', member_complete: '12' };
  const month = { quizz_score_average: '0.0' };
  const page = { stats: { total, month } } as unknown as RawLessonPage;
  expect(figuresOf(lessonDetailGenerator(page).stats)).toEqual({
    score: '8',
    scoreOfMonth: '-',
    durations: '- / 61',
    completed: 12,
  });
});
