import type { RawCategory } from '@/records/category';
import type { Lesson } from '@/records/lesson';
import type { Promotion } from '@/records/promo';
import { categoryTrees } from './categoryTree';

const entry = (idproduct: number, idlessons?: number[]) => ({ idproduct, idlessons, rating: 4 });

it('joins a category with the lessons, medals and promotions of its products', () => {
  const brand = { idbrand: 3, color: 'AA0000', products_lessons: [entry(1, [5, 6])] };
  const { brands, skills } = categoryTrees({
    // A server may leave out either list.
    categories: { brands: [brand, { idbrand: 4, products: [entry(2)] }] as RawCategory[] },
    lessons: [{ id: 5 }, { id: 6 }] as Lesson[],
    medals: [{ idlesson: 5, medal: 'GOLD' }],
    promotions: [{ groups: [{ products: [{ id: 2, title: 'Half price' }] }] }] as Promotion[],
  });
  expect(skills).toEqual([]);
  expect(brands).toMatchObject([
    {
      id: 3,
      color: '#AA0000',
      lessons: {
        items: [
          { idproduct: 1, lesson: { id: 5 }, medals: [{ id: 5, medal: 'GOLD' }], isPromo: null },
        ],
      },
    },
    {
      id: 4,
      lessons: {
        items: [{ idproduct: 2, lesson: null, medals: [], isPromo: { title: 'Half price' } }],
      },
    },
  ]);
});
