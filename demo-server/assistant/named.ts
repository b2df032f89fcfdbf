import type { Company, Product } from '../world/types.ts';
import { plain } from './words.ts';

type Found = { product: Product; at: number; words: number; isWhole: boolean };

const brandOf = ({ brands }: Company, { idbrand }: Product) =>
  brands.find((brand) => brand.idbrand === idbrand)?.brand ?? '';

/** The name without its brand: "Calm 2" for "Sonelle Calm 2". */
export function shortName(company: Company, product: Product): string {
  const brand = brandOf(company, product);
  return brand && product.name.startsWith(`${brand} `)
    ? product.name.slice(brand.length + 1)
    : product.name;
}

const SPLIT = /[^\p{L}\p{N}-]+/u;

/** How many words of the name the question contains, from position `at`. */
function lengthAt(said: string[], name: string[], at: number): number {
  const other = name.findIndex((word, index) => plain(said[at + index] ?? '') !== plain(word));
  return other < 0 ? name.length : other;
}

/** Some names are everyday words. They only count with a capital letter or in a comparison. */
function isMeant(said: string[], at: number, words: number, compares: boolean): boolean {
  if (words > 1) return true;
  const [before = '', word = ''] = [said[at - 1], said[at]];
  if (/^\d/.test(word)) return false;
  if (/^\p{Lu}/u.test(word) && at > 0) return true;
  return compares && /^(the|and|or|with|between|vs|than)$/i.test(before);
}

/**
 * The products that a question names, in the question's order. A part of the name is enough: "the
 * Vista 75".
 */
export function productsNamed(company: Company, question: string): Product[] {
  const said = question.split(SPLIT).filter(Boolean);
  const compares = /\b(difference|compared?|versus|vs|or|than|better)\b/i.test(question);
  const found: Found[] = [];
  const shown = company.products.filter(({ status, price }) => status === 'on' && price !== null);
  for (let at = 0; at < said.length; at += 1) {
    const here = shown.flatMap((product) => {
      const name = shortName(company, product).split(SPLIT);
      const words = lengthAt(said, name, at);
      if (!words || !isMeant(said, at, words, compares)) return [];
      return [{ product, at, words, isWhole: words === name.length }];
    });
    const [best] = here.sort(
      (one, other) => other.words - one.words || Number(other.isWhole) - Number(one.isWhole),
    );
    if (!best) continue;
    found.push(best);
    at += best.words - 1;
  }
  return [...new Set(found.map(({ product }) => product))];
}
