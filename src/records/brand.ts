export type RawBrand = {
  idbrand: number;
  brand: string;
  brand_logo: string;
  /** Six digits, without "#". */
  color: string;
  text_color: string;
};
