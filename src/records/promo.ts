import { type Loose, list, type OnOff, record } from '@/records/values';
import { localDate } from '@/utils/localDate';
import { wholeAddress } from '@/utils/openAddress';

type RawPromoVariant = {
  ean: string;
  product: string;
  price: string;
  price_discount: string;
};

export type RawPromoAssociate = RawPromoVariant & {
  idproduct: number;
  name: string;
  free_text: string;
  picture: string;
};

export type RawPromoProduct = {
  idproduct: number;
  idpromo_product: number;
  title: string;
  brand: string;
  picture: string;
  start_date: string;
  /** Null: no end date. */
  end_date: string | null;
  /** Cash-back offer, bonus, insurance and free text are Markdown, and may contain HTML. */
  odr: string;
  bonus_back: string;
  insurance: string;
  free_text: string;
  url_odr_label: string;
  url_odr: string | null;
  file_odr_label: string;
  file_odr: string | null;
  price_new: string | null;
  price_old: string | null;
  /** Text of the tag on lesson cards. */
  product_label: string;
  variants: RawPromoVariant[];
  associate_products: RawPromoAssociate[];
};

type RawPromoGroup = {
  title: string;
  start_date: string;
  /** Null: no end date. */
  end_date: string | null;
  products: RawPromoProduct[];
};

export type RawPromo = {
  idpromo: number;
  title: string;
  start_date: string;
  /** Null: no end date. */
  end_date: string | null;
  status: OnOff;
  xp_get: number;
  xp_validate: number;
  xp_product: number;
  coins_get: number;
  coins_validate: number;
  coins_product: number;
  products_groups: RawPromoGroup[];
};

type PromotionVariant = {
  ean: string;
  product: string;
  price: string;
  priceDiscount: string;
};

export type PromotionAssociate = PromotionVariant & {
  id: number;
  name: string;
  freeText: string;
  illustration: string;
};

export type PromotionProduct = {
  id: number;
  idPromo: number;
  title: string;
  brand: string;
  startAt: string;
  endAt: string | null;
  illustration: string;
  odr: string;
  bonus: string;
  insurance: string;
  freeText: string;
  url_odr_label: string;
  /** Address of the refund page; empty if there is none. The same holds for `file_odr`. */
  url_odr: string;
  file_odr_label: string;
  file_odr: string;
  price: { new: string | null; old: string | null };
  product_label: string;
  variants: PromotionVariant[];
  associate_products: PromotionAssociate[];
};

type Reward = { get: number; validate: number; product: number };

export type Promotion = {
  id: number;
  title: string;
  startAt: string;
  endAt: string | null;
  status: OnOff;
  rewards: { xp: Reward; coins: Reward };
  groups: { title: string; startAt: string; endAt: string | null; products: PromotionProduct[] }[];
};

function variant(raw: RawPromoVariant): PromotionVariant {
  const { ean, product, price, price_discount } = raw;
  return { ean, product, price, priceDiscount: price_discount };
}

function promotionProduct(raw: NonNullable<Loose<RawPromoProduct>>): PromotionProduct {
  return {
    id: raw.idproduct,
    idPromo: raw.idpromo_product,
    title: raw.title,
    brand: raw.brand,
    startAt: raw.start_date,
    endAt: raw.end_date,
    illustration: raw.picture,
    odr: raw.odr,
    bonus: raw.bonus_back,
    insurance: raw.insurance,
    freeText: raw.free_text,
    url_odr_label: raw.url_odr_label,
    url_odr: wholeAddress(raw.url_odr),
    file_odr_label: raw.file_odr_label,
    file_odr: wholeAddress(raw.file_odr),
    // A missing price may also come as 0.
    price: { new: raw.price_new || null, old: raw.price_old || null },
    product_label: raw.product_label,
    variants: list(raw.variants).map(variant),
    associate_products: list(raw.associate_products).map((associate) => ({
      ...variant(associate),
      id: associate.idproduct,
      name: associate.name,
      freeText: associate.free_text,
      illustration: associate.picture,
    })),
  };
}

export function promotionGenerator(raw: Loose<RawPromo>): Promotion {
  const promo = record(raw);
  return {
    id: promo.idpromo,
    title: promo.title,
    startAt: promo.start_date,
    endAt: promo.end_date,
    status: promo.status,
    rewards: {
      xp: { get: promo.xp_get, validate: promo.xp_validate, product: promo.xp_product },
      coins: { get: promo.coins_get, validate: promo.coins_validate, product: promo.coins_product },
    },
    groups: list(promo.products_groups).map((group) => ({
      title: group.title,
      startAt: group.start_date,
      endAt: group.end_date,
      products: list(group.products).map(promotionProduct),
    })),
  };
}

const offersOf = (promotions: readonly Promotion[] | null) =>
  list(promotions).flatMap(({ groups }) => groups.flatMap(({ products }) => products));

/** Today's offers by product id. Cards show the first one, the product's page the last. */
export function offersToday(promotions: readonly Promotion[] | null) {
  const byProduct = new Map<number, PromotionProduct[]>();
  for (const offer of offersOf(promotions)) {
    const { id, startAt, endAt } = offer;
    const hasBegun = !startAt || localDate(startAt).getTime() <= Date.now();
    if (hasBegun && !isOver(endAt)) byProduct.set(id, [...(byProduct.get(id) ?? []), offer]);
  }
  return byProduct;
}

/** All offers for a product, even outside their dates. Its page shows the last one. */
export const offersOn = (promotions: readonly Promotion[] | null, idproduct: number) =>
  offersOf(promotions).filter(({ id }) => id === idproduct);

/** Whether an offer has ended. It is valid until the end of its last day. */
export function isOver(endAt: string | null): boolean {
  return endAt ? localDate(endAt).setHours(24, 0, 0, 0) < Date.now() : false;
}
