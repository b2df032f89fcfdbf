import { PixelRatio } from 'react-native';
import { titleSize } from './AutoSizeTitle';
import { fittingFontSize } from './fittingFontSize';
import { legible } from './legible';

test.each([
  [0, 22],
  [7, 21.2],
  [10, 20],
  [12, 18],
  [17, 13.8],
  [25, 11.5],
  [50, 10],
])('a longest word of %d letters gets font size %d', (letters, size) => {
  expect(titleSize(`a ${'x'.repeat(letters)} a`)).toBeCloseTo(size);
});

test.each([
  ['Kettle', 1, 17],
  ['Waschmaschine', 1, 11],
  ['Geschirrspülmaschinenreiniger', 1, 10],
  // The phone's text size setting enlarges it by half.
  ['Waschmaschine', 1.5, 7],
])('%s, enlarged %d times, gets font size %d on a narrow card', (name, scale, size) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(scale);
  expect(fittingFontSize(name, 17, 115)).toBe(size);
});

test.each([
  ['#FFFFFF', '#0B6E4F', '#FFFFFF'],
  ['#FFFFFF', '#FFFFFF', '#000000'],
  ['#222222', '#000000', '#FFFFFF'],
  ['#FF0000', '#FF00FF', '#000000'],
  ['white', 'rgba(0, 0, 0, 0.1)', 'white'],
])('a text in %s on %s is drawn in %s', (wanted, background, drawn) => {
  expect(legible(wanted, background)).toBe(drawn);
});

test('a spinner needs a contrast of 3 : 1', () => {
  expect(legible('#FF8A00', '#FFFFFF')).toBe('#FF8A00');
  expect(legible('#FF8A00', '#FFFFFF', 3)).toBe('#000000');
});
