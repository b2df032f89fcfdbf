/*
 * Checks the comparison of sheets with one section by flattening the result to a row for each
 * feature: first value, second value, and whether they differ.
 */
import { compare } from './table';

const feature = (id: number, content: string) => ({ id, name: `Feature ${id}`, content });
const sheet = (...features: ReturnType<typeof feature>[]) => ({
  informations: [{ id: 7, title: 'Sound', features }],
});
const valuesOf = (...sheets: Parameters<typeof compare>) =>
  compare(...sheets).flatMap(({ features }) =>
    features.map(({ values, differs }) => [...values, differs]),
  );

test('features are matched by id, and the second product decides which are listed', () => {
  const one = sheet(feature(3, 'only here'), feature(2, 'USB-C'), feature(1, '248 g'));
  // The result follows this sheet's order 1, 2, 4. Feature 3 is absent here and drops out, while 4
  // gets a dash for the first product.
  const two = sheet(feature(1, '26 g'), feature(2, 'USB-C'), feature(4, 'IP67<br />IPX4'));
  expect(valuesOf(one, two)).toEqual([
    ['248 g', '26 g', true],
    ['USB-C', 'USB-C', false],
    ['-', 'IP67\nIPX4', true],
  ]);
});

test('a product missing from the answer has no values', () => {
  // The blank content is trimmed away and becomes a dash, so it equals the missing value.
  const known = sheet(feature(1, '26 g'), feature(2, ' '));
  expect(valuesOf(known, undefined)).toEqual([
    ['26 g', '-', true],
    ['-', '-', false],
  ]);
  expect(valuesOf(undefined, known)[0]).toEqual(['-', '26 g', true]);
  expect(compare(undefined, undefined)).toEqual([]);
});
