import type { OnOff } from '@/records/values';

export type RawPromoVariant = {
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
  end_date: string;
  /** Cash-back offer, bonus, insurance and free text are HTML. */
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

export type RawPromoGroup = {
  title: string;
  start_date: string;
  end_date: string;
  products: RawPromoProduct[];
};

export type RawPromo = {
  idpromo: number;
  title: string;
  start_date: string;
  end_date: string;
  status: OnOff;
  xp_get: number;
  xp_validate: number;
  xp_product: number;
  coins_get: number;
  coins_validate: number;
  coins_product: number;
  products_groups: RawPromoGroup[];
};
