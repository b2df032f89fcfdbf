import { isColorLight } from './isColorLight';
import { numberWithSpaces, range } from './numbers';

test.each([
  [999, '999'],
  [1000, '1 000'],
  ['-1234567', '-1 234 567'],
])('groups the digits of %s', (value, text) => {
  expect(numberWithSpaces(value)).toBe(text);
});

test.each([
  [2027, 2024, -1, [2027, 2026, 2025, 2024]],
  [0, 5, 2, [0, 2, 4]],
  [5, 0, 1, []],
])('counts from %d to %d by %d', (start, stop, step, numbers) => {
  expect(range(start, stop, step)).toEqual(numbers);
});

test.each([
  ['#FF8A00', true],
  ['#7600FF', false],
  ['FFFFFF', true],
  ['rgba(255, 255, 255, 1)', false],
])('tells whether %s is light', (color, light) => {
  expect(isColorLight(color)).toBe(light);
});
