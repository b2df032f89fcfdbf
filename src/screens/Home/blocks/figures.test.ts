import { keyPointsGenerator } from '@/records/keyPoints';
import { levelPercent } from '@/records/levelPercent';
import { decodeTexts } from '@/services/wire';
import { clockText, secondsLeft } from './countdown';

it.each([
  ['between two levels', 130, 100, 200, 30],
  ['at the highest level', 900, 800, undefined, 100],
  ['with a next level that needs no more points', 900, 800, 800, 100],
  ['with fewer points than the level needs', 50, 100, 200, 0],
  ['with more than the next level needs', 250, 100, 200, 100],
  ['from numbers sent as strings', '250', '200', '1000', 6.25],
  ['without any points', undefined, 0, 100, 0],
])('shows the progress to the next level %s', (_where, xp, from, to, percent) => {
  const level = (xp_minimum: unknown) => xp_minimum !== undefined && { xp_minimum };
  const points = decodeTexts({ xp, level: level(from), next_level: level(to) || null });
  expect(levelPercent(keyPointsGenerator(points as never))).toBe(percent);
});

it.each([
  ['08:00:00', '15h59m59s'],
  ['23:59:30', '00h00m29s'],
  ['00:00:00', '23h59m59s'],
])('counts down to midnight from %s', (time, text) => {
  const instant = new Date(`2027-03-10T${time}`).getTime() / 1000;
  expect(clockText(secondsLeft(instant))).toBe(text);
});
