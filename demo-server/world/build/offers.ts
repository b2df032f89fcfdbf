/*
 * Turns a company's seed into collections of products and into one promo with offers. Seeds name
 * products in plain text, so both builders look them up by exact name in the products already
 * built, and an unknown name stops the build with an error. Products, categories and brands must
 * therefore exist first. New ids count upwards from the seed's `first`, and `now` is passed in so
 * that the promo's dates depend on the caller's clock.
 */
import type { RawPromo, RawPromoProduct } from '../../../src/records/promo.ts';
import { thing } from '../../pictures/addresses.ts';
import type { CompanySeed } from '../companies/seeds.ts';
import { DAY, dateText } from '../dates.ts';
import { euros } from '../euros.ts';
import type { Collection, Company, Product } from '../types.ts';

/**
 * Compares names exactly, with case and spaces, and takes the first match. Throwing here reports a
 * misspelled seed at once, with the name in question.
 */
function productNamed(products: Product[], name: string): Product {
  const product = products.find((entry) => entry.name === name);
  if (!product) throw new Error(`There is no product "${name}"`);
  return product;
}

export function buildCollections(
  { first, collections }: CompanySeed,
  { products: all, categories }: Pick<Company, 'products' | 'categories'>,
): Collection[] {
  // `flatMap` lets an entry vanish by returning an empty list. The index still counts it, so later
  // ids don't move: if the second of three is dropped, the ids are `first + 1` and `first + 3`.
  return collections.flatMap(({ title, description, products: names, category }, index) => {
    const products = names.map((name) => productNamed(all, name));
    const [main] = products;
    // If no category has that name, the first product stands in: it has an `idcategory_store` too.
    const place = categories.find(({ name }) => name === category) ?? main;
    // An entry without products, or whose first product has no lesson, gives no collection.
    if (!main?.idlesson || !place) return [];
    return {
      idcollection: first + index + 1,
      idcategory_store: place.idcategory_store,
      title,
      description,
      idlesson: main.idlesson,
      idproducts: products.map(({ idproduct }) => idproduct),
      likes: 18 - 5 * index,
    };
  });
}

/**
 * The part of the price that remains: 100 becomes 85. The label "-15 %" below is fixed text and
 * must be changed together with it.
 */
const OFF = 0.85;

export function buildPromos(
  { first, offers }: CompanySeed,
  { products, brands }: Pick<Company, 'products' | 'brands'>,
  now: number,
): RawPromo[] {
  // The promo, its group and each product share these dates through spreading, so they can't drift
  // apart.
  const dates = { start_date: dateText(now - 3 * DAY), end_date: dateText(now + 11 * DAY) };
  // A missing price counts as 0 in both prices. A brand that isn't found has a fallback, whereas
  // an unknown product name throws.
  const offer = (product: Product, index: number): RawPromoProduct => ({
    ...dates,
    idproduct: product.idproduct,
    idpromo_product: first + index + 1,
    title: product.name,
    brand: brands.find(({ idbrand }) => idbrand === product.idbrand)?.brand ?? '',
    picture: thing(product.emoji, product.tone),
    odr: '',
    bonus_back: '',
    insurance: '<p>Two years of repair are included.</p>',
    free_text: `<p>${product.description}</p>`,
    url_odr_label: '',
    url_odr: null,
    file_odr_label: '',
    file_odr: null,
    price_new: euros((product.price ?? 0) * OFF),
    price_old: euros(product.price ?? 0),
    product_label: '-15 %',
    variants: [],
    associate_products: [],
  });
  const list = offers.map((name, index) => offer(productNamed(products, name), index));
  return [
    {
      ...dates,
      idpromo: first + 1,
      title: 'Offers of the week',
      status: 'on',
      xp_get: 10,
      xp_validate: 20,
      xp_product: 5,
      coins_get: 1,
      coins_validate: 2,
      coins_product: 1,
      products_groups: [{ ...dates, title: 'In all shops', products: list }],
    },
  ];
}
