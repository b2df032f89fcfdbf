/*
 * Builds the promos of a company from its seeds, from the outside in: each promo has groups, each
 * group has offers, and an offer may have associated products with a discount of their own.
 * Products are found by name, so they and the brands must be built first. Days relative to `now`
 * become dates, which are repeated on all levels down to the offer. What an offer seed contains
 * decides which fields are filled.
 */
import type { RawPromo, RawPromoAssociate, RawPromoProduct } from '../../../src/records/promo.ts';
import { offerPage, paper, thing } from '../../pictures/addresses.ts';
import type { AssociateSeed, CompanySeed, OfferSeed } from '../companies/seeds.ts';
import { DAY, dateText } from '../dates.ts';
import { euros } from '../euros.ts';
import { productNamed } from '../lookups.ts';
import type { Company, Product } from '../types.ts';

/**
 * Works in whole percent: 29 with 15 percent off is 29 * 85 / 100 = 24.65. A missing price counts
 * as 0.
 */
const reduced = ({ price }: Product, percent: number) =>
  euros(((price ?? 0) * (100 - percent)) / 100);

/**
 * Unlike an offer, an associated product has both prices in any case, since its seed comes with a
 * percentage.
 */
function associate(
  products: Product[],
  { about, percent, text }: AssociateSeed,
): RawPromoAssociate {
  const product = productNamed(products, about);
  const { idproduct, ean, name, emoji, tone, price } = product;
  return {
    idproduct,
    ean,
    name,
    product: name,
    free_text: text,
    picture: thing(emoji, tone),
    price: euros(price ?? 0),
    price_discount: reduced(product, percent),
  };
}

export function buildPromos(
  { first, code, promos }: CompanySeed,
  { products, brands }: Pick<Company, 'products' | 'brands'>,
  now: number,
): RawPromo[] {
  // Shared by all calls of `offer`, so the count runs on across groups and promos and no two
  // offers get the same `idpromo_product`.
  let last = first;
  // The dates are left out of the type because the caller adds those of the promo.
  const offer = (seed: OfferSeed): Omit<RawPromoProduct, 'start_date' | 'end_date'> => {
    // Must come before the object below, which uses the new number both as id and for the offer's
    // page. Ids follow the order of the seeds, so an offer inserted early shifts those after it.
    last += 1;
    const { about, percent, refund, form } = seed;
    const product = productNamed(products, about);
    const { idproduct, name, emoji, tone, price } = product;
    // A percentage takes precedence in the label: 15 gives "-15 %" even with a refund, a refund
    // alone gives "Money back", and neither gives "Bonus". Without a percentage, or with 0, both
    // prices are null.
    return {
      idproduct,
      idpromo_product: last,
      title: name,
      brand: brands.find(({ idbrand }) => idbrand === product.idbrand)?.brand ?? '',
      picture: thing(emoji, tone),
      odr: refund ?? '',
      url_odr_label: refund ? 'How it works' : '',
      url_odr: refund ? offerPage(code, last) : null,
      file_odr_label: form ? 'The form' : '',
      file_odr: form ? paper('refund', name) : null,
      bonus_back: seed.bonus ?? '',
      insurance: seed.insurance ?? '',
      free_text: seed.text,
      price_new: percent ? reduced(product, percent) : null,
      price_old: percent ? euros(price ?? 0) : null,
      product_label: percent ? `-${percent} %` : refund ? 'Money back' : 'Bonus',
      variants: [],
      associate_products: (seed.associates ?? []).map((entry) => associate(products, entry)),
    };
  };
  return promos.map(({ title, days: [from, until], groups }, index) => {
    // An end of null means that the promo has no end date. The comparison is with null because 0
    // is a valid end: today.
    const dates = {
      start_date: dateText(now + from * DAY),
      end_date: until === null ? null : dateText(now + until * DAY),
    };
    return {
      ...dates,
      idpromo: first + index + 1,
      title,
      status: 'on',
      xp_get: 10,
      xp_validate: 20,
      xp_product: 5,
      coins_get: 1,
      coins_validate: 2,
      coins_product: 1,
      products_groups: groups.map((group) => ({
        ...dates,
        title: group.title,
        products: group.offers.map((seed) => ({ ...dates, ...offer(seed) })),
      })),
    };
  });
}
