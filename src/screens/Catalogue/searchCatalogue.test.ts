import type { RawCatalogue, RawCatalogueItem } from '@/records/catalogue';
import { createSearch } from './searchCatalogue';

const item = (idproduct: number, name: string, brand: string) =>
  ({ idproduct, name, brand }) as RawCatalogueItem;

const category = (...products_lessons: RawCatalogueItem[]) => ({ products_lessons });

const espresso = item(1, 'Machine à café Élan', 'Cafélia');
const kettle = item(2, 'Kettle (1.7 l)', 'Kelvane');
const gift = { idproduct: 3, name: 'Gift card', brand: null } as unknown as RawCatalogueItem;
const grinder = item(4, 'Grinder', 'CAFELIA');
const jeans = { idproduct: 5, name: 501, brand: 4711 } as unknown as RawCatalogueItem;

const find = createSearch({
  brands: [category(grinder, espresso)],
  products: [category(kettle, espresso), { products: [gift, jeans] }],
  skills: [category(espresso)],
} as unknown as RawCatalogue);

it.each([
  ['by name and brand, each once, products before brands', 'cafe', [espresso, grinder]],
  ['with accents and capitals', 'ÉLAN', [espresso]],
  ['without accents and capitals', 'elan', [espresso]],
  ['by special characters, taken literally', '(1.', [kettle]],
  ['by one character', '.', [kettle]],
  ['without a brand', 'card', [gift]],
  ['whose name is a number', '50', [jeans]],
  ['with the space that was typed', 'kettle ', [kettle]],
  ['despite the space that a keyboard adds', 'gift card ', [gift]],
  ['unless a space is typed twice', 'gift  card', []],
  ['only once something is typed', '', []],
])('finds products %s', (_, query, found) => {
  expect(find(query)).toEqual(found);
});
