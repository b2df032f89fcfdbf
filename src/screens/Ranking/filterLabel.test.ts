import { expectedFilters, filterLabel } from './filterLabel';

const names = {
  t: (key: string) => key.replace('ranking_filter_', ''),
  months: ['January', 'February', 'March'],
  brands: [{ id: 4, name: 'Aurevia' }],
  categories: [{ id: 23, name: 'Audio' }],
};

const march = { month: 2, year: '2026' };

it.each([
  [{}, 'year', 'all_categories - all_brand - year'],
  [{}, null, 'all_categories - all_brand - all_time'],
  [{}, undefined, 'all_categories - all_brand'],
  [{ month: 0 }, 'week', 'all_categories - all_brand - January - year'],
  [{ ...march, idbrand: 4, idcategory_store: 23 }, null, 'Audio - Aurevia - March - 2026'],
  [{ year: '2025', idbrand: 9, idcategory_store: 9 }, null, 'all_categories - all_brand - 2025'],
] as const)('describes %j, period %s: %s', (chosen, periodeType, label) => {
  expect(filterLabel({ ...expectedFilters(chosen), periodeType }, names)).toBe(label);
});

it('leaves out brands where the company shows none', () => {
  expect(filterLabel(expectedFilters(march), { ...names, brands: null })).toBe(
    'all_categories - March - 2026',
  );
});
