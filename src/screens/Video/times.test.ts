import { chapterTimes, secToMinSec } from './times';

it.each([
  [0, '00:00'],
  [75.9, '01:15'],
  [3725, '01:02:05'],
  [36_000, '10:00:00'],
])('writes %d seconds as %s', (seconds, text) => {
  expect(secToMinSec(seconds)).toBe(text);
});

it('shows the start and end of each chapter, as far as they are known', () => {
  const chapters = [0, 90, 200].map((timecode) => ({ timecode, title: '', content: '' }));
  const known = ['00:00 - 01:29', '01:30 - 03:19'];
  expect(chapterTimes(chapters, 300)).toEqual([...known, '03:20 - 05:00']);
  expect(chapterTimes(chapters, 0)).toEqual([...known, '03:20']);
});
