import { formatNewLine, getFirstWord, getLastWord, normalize } from './text';

test('a search finds words whatever their accents and capitals', () => {
  expect(normalize('Leçons ÉTÉ')).toBe('lecons ete');
  expect(normalize(undefined)).toBeUndefined();
});

test.each([
  ['Défi', { firstWord: 'Défi', end: '' }, { title: '', lastWord: 'Défi' }],
  [
    'Our last medals',
    { firstWord: 'Our', end: ' last medals' },
    { title: 'Our last', lastWord: 'medals' },
  ],
  ['', { firstWord: '', end: '' }, { title: '', lastWord: '' }],
  [undefined, { firstWord: '', end: '' }, { title: '', lastWord: '' }],
])('splits the title %j for two colours', (title, first, last) => {
  expect(getFirstWord(title)).toEqual(first);
  expect(getLastWord(title)).toEqual(last);
});

test.each([
  ['a&NewLine;b<br />c', 'a\nb<br />c'],
  ['a<br />b<br>c<br/>d', 'a\nb\nc\nd'],
  ['a<br>b', 'a<br>b'],
  [7, 7],
])('makes the line breaks of %j real', (value, text) => {
  expect(formatNewLine<unknown>(value)).toBe(text);
});
