import { citiesGenerator } from '@/records/city';
import type { RawPos } from '@/records/pos';

test('offers each city once, by alphabet, and looks it up as it was sent', () => {
  const poss = ['Lyon', 'Lyon', null, ' lyon', 'Évry', 'Zurich'].map(
    (city) => ({ city }) as RawPos,
  );
  expect(citiesGenerator(poss)).toEqual([
    { label: 'ÉVRY', value: 'Évry' },
    { label: 'LYON', value: 'Lyon' },
    { label: 'LYON', value: ' lyon' },
    { label: 'ZURICH', value: 'Zurich' },
  ]);
});
