import { colorGenerator, type Loose } from '@/records/values';

export type RawBrand = {
  idbrand: number;
  brand: string;
  brand_logo: string;
  /** The brand's colour: six digits, without "#". */
  color: string;
  text_color: string;
};

export type Brand = {
  id: number;
  name: string;
  logo: string;
  colors: { background: string | null; text: string | null };
};

export function brandGenerator(raw: Loose<RawBrand>): Brand | null {
  if (!raw) return null;
  return {
    id: raw.idbrand,
    name: raw.brand,
    logo: raw.brand_logo,
    colors: { background: colorGenerator(raw.color), text: colorGenerator(raw.text_color) },
  };
}
