import { search } from './LearningDetailsSearch';

const feature = (id: number, name: string, content: unknown) => ({
  id,
  name,
  content: content as string,
});
const sheet = [
  { id: 1, title: 'Écran', features: [feature(1, 'Écran', 'OLED'), feature(2, 'Dalle', 'écran')] },
  { id: 2, title: 'Son', features: [feature(3, 'Poids', 12), feature(4, '', 'Deux voix')] },
];

it.each([
  ['ECRAN', [1, 2]],
  ['é', [1, 2, 4]],
  [' ', [4]],
  ['12', []],
  ['', []],
])('finds what "%s" stands in, by name or value', (query, ids) => {
  expect(search(sheet, query).map(({ id }) => id)).toEqual(ids);
});
