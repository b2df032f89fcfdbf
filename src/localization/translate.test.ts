import { languageOf } from './currentLanguage';
import type { Language } from './languages';
import { translate } from './translate';

const texts = {
  lesson: '{{count}} lesson',
  lesson_plural: '{{count}} lessons',
  hello: 'Hi {{name}}',
  // Texts of digits alone may come as numbers.
  shop: 24 as unknown as string,
};

it.each<[Language, number, string]>([
  ['en', 0, '0 lessons'],
  ['en', 1, '1 lesson'],
  ['fr', 0, '0 lesson'],
  ['fr', 2, '2 lessons'],
  ['ru', 21, '21 lesson'],
  ['ru', 11, '11 lessons'],
  ['ja', 5, '5 lesson'],
])('in %s, %i takes the right singular or plural', (language, count, expected) => {
  expect(translate(texts, language, 'lesson', { count })).toBe(expected);
});

it('keeps a placeholder without a value, and shows the key of a missing text', () => {
  expect(translate(texts, 'en', 'hello')).toBe('Hi {{name}}');
  expect(translate(texts, 'en', 'hello', { name: '$& <Ada>' })).toBe('Hi $& <Ada>');
  expect(translate(texts, 'en', 'unknown.key')).toBe('unknown.key');
  expect(translate(texts, 'en', 'shop')).toBe('24');
});

it.each([
  [[['el', 'GR']], 'el'],
  [
    [
      ['pt', 'BR'],
      ['nl', 'NL'],
    ],
    'nl',
  ],
  [[['pt', 'FR']], 'fr'],
  [[['pt', 'BR']], 'en'],
  [[], 'en'],
])('on a device with the languages %j, the texts are in %s', (locales, expected) => {
  const preferred = locales.map(([languageCode, regionCode]) => ({ languageCode, regionCode }));
  expect(languageOf(preferred as Parameters<typeof languageOf>[0])).toBe(expected);
});
