import type { RawDatasheetGroup } from '../../src/records/productPage.ts';
import { average, reviewsOf } from '../world/reviews.ts';
import type { Company, Product } from '../world/types.ts';
import { shortName } from './named.ts';
import { meaningOf, stemsOf } from './words.ts';

type RawFeature = RawDatasheetGroup['features'][number];

const wholeValue = ({ value }: RawFeature) => value.replace(/<br \/>/g, ', ');

/** A value shortened to fit into a sentence: "OLED", but "over the ear" in lower case. */
const inShort = ({ value }: RawFeature) =>
  (value.split(/,|:|<br/)[0] ?? '').replace(/^\p{Lu}(?=\p{Ll}|\s)/u, (letter) =>
    letter.toLowerCase(),
  );

const featuresOf = ({ sheet }: Product) => sheet.groups.flatMap(({ features }) => features);

/** Patterns of questions, and the words to find in the data sheet. */
const ASKED = [
  [/\b(heavy|weigh|light)/i, 'weight'],
  [/\b(battery|charge|hours?|last)/i, 'playing time lasts battery'],
  [/\b(big|large|size|wide|inch)/i, 'size width'],
  [/\b(loud|noise|noisy|quiet)/i, 'noise'],
  [/\b(water|rain|sweat|shower)/i, 'water rain'],
] as const;

/** The one line of the data sheet that the question is about. */
function featureAsked(product: Product, question: string): RawFeature | undefined {
  const known = ASKED.find(([pattern]) => pattern.test(question));
  const asked = known ? stemsOf(known[1]) : meaningOf(question).flat();
  const named = new Set(stemsOf(product.name));
  return featuresOf(product).find(({ feature }) =>
    stemsOf(feature).some((word) => asked.includes(word) && !named.has(word)),
  );
}

export function aboutFeature(company: Company, product: Product, question: string) {
  const name = shortName(company, product);
  if (/\b(price|cost|expensive|how much)\b/i.test(question) && !/\bweigh/i.test(question))
    return `The ${name} costs ${product.price} €.`;
  const feature = featureAsked(product, question);
  return (
    feature &&
    `“${wholeValue(feature)}” is what the data sheet of the ${name} says about ${feature.feature.toLowerCase()}.`
  );
}

/** Name, price and description in one line. */
export const inOneLine = ({ name, price, description }: Product) =>
  `${name}, ${price} €: ${description}`;

/** A product in one line, followed by its rating and its lesson. */
export function about(company: Company, product: Product): string {
  const { idproduct, idlesson } = product;
  const reviews = reviewsOf(company, { idproduct, idcollection: null });
  const lesson = company.lessons.find((entry) => entry.idlesson === idlesson);
  return [
    inOneLine(product),
    reviews.length > 1 && `Colleagues give it ${average(reviews)} stars out of 5.`,
    lesson && `Want to shine? Take the lesson “${lesson.title}”.`,
  ]
    .filter(Boolean)
    .join(' ');
}

/** Features in which two products of one kind differ. */
function differences(one: Product, other: Product): [RawFeature, RawFeature][] {
  const others = new Map(featuresOf(other).map((feature) => [feature.idfeature, feature]));
  return featuresOf(one).flatMap((feature) => {
    const opposite = others.get(feature.idfeature);
    return opposite && opposite.value !== feature.value ? [[feature, opposite]] : [];
  });
}

export function compare(company: Company, one: Product, other: Product): string {
  const both = `${inOneLine(one)}\n${inOneLine(other)}`;
  if (one.sheet.kind !== other.sheet.kind || one.sheet.kind === 1)
    return `These two will never meet on one shelf!\n${both}\nIf the customer can’t decide, the answer is both.`;
  const lines = differences(one, other)
    .slice(0, 4)
    .map(([first, second]) => `${first.feature}: ${inShort(first)} against ${inShort(second)}.`);
  return [both, `Side by side, the ${shortName(company, one)} first:`, ...lines].join('\n');
}
