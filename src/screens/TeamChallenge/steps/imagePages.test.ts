import { imagePages } from './imagePages';

const picturesOf = (count: number) => Array.from({ length: count }, (_, at) => ({ id: at + 1 }));

it.each([
  [0, ['']],
  [9, ['1 2 3 4 5 6 7 8 9']],
  [10, ['1 2 3 4 5 6 7 8 more', '9 10 less']],
  [15, ['1 2 3 4 5 6 7 8 more', '9 10 11 12 13 14 less 15']],
  [16, ['1 2 3 4 5 6 7 8 more', '9 10 11 12 13 14 less 15 more', '16 less']],
])('lays out %i pictures', (count, expected) => {
  const pages = imagePages(picturesOf(count));
  const texts = pages.map((page) =>
    page.map((cell) => (typeof cell === 'string' ? cell : cell.id)).join(' '),
  );
  expect(texts).toEqual(expected);
});
