import { formatNewLine, getFirstWord, getLastWord, matcher } from './text';

test.each([
  ['été ', 'Leçons ÉTÉ', true],
  ['lecon', 'Leçons ÉTÉ', true],
  ['hiver', 'Leçons ÉTÉ', false],
  ['hiver', undefined, false],
  ['50', 501, true],
  [' ', undefined, true],
])('a search for %j in %j: %s', (query, text, isFound) => {
  expect(matcher(query)(text)).toBe(isFound);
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
  [501, { firstWord: '501', end: '' }, { title: '', lastWord: '501' }],
])('splits the title %j for two colours', (title, first, last) => {
  expect(getFirstWord(title)).toEqual(first);
  expect(getLastWord(title)).toEqual(last);
});

test.each([
  ['a&NewLine;b<br />c', 'a\nb<br />c'],
  ['a<br />b<br>c<br/>d', 'a\nb\nc\nd'],
  ['a<br>b', 'a<br>b'],
  [7, 7],
])('converts the line breaks of %j', (value, text) => {
  expect(formatNewLine<unknown>(value)).toBe(text);
});
