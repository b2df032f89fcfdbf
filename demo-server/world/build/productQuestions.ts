/*
 * Makes practice questions for one product out of its own data: technical sheet, price,
 * description and category. Wrong answers are taken from other products and categories of the same
 * company. One random generator, seeded with the product's id, is handed from helper to helper, so
 * the order of the calls decides which numbers each of them gets; an extra draw shifts all later
 * choices. The results are seeds, which still keep right and wrong answers apart.
 */
import {
  carousel,
  chat,
  choice,
  connect,
  fill,
  isFalse,
  isTrue,
  type QuestionSeed,
} from '../companies/questions.ts';
import { euros } from '../euros.ts';
import { seededRandom, shuffled } from '../seededRandom.ts';
import type { Company, Product } from '../types.ts';

const OTHERS = 3;
/**
 * Added to the price for a false statement: a product for 29 is then said to cost 79.
 */
const WRONG_BY = 50;

/**
 * The emoji and one space must come first, because carousel answers are split there into picture
 * and text.
 */
const card = ({ emoji, name }: Product) => `${emoji} ${name}`;
const unique = (values: string[]) => [...new Set(values)];

/** Other products, each with a different emoji, so that they can't be confused. */
function rivalsOf({ products }: Company, product: Product, random: () => number): Product[] {
  // The map keeps one product per emoji; of several with the same one, the last wins.
  const kinds = new Map(products.map((other) => [other.emoji, other]));
  // This removes the product itself too, as it shares its own emoji.
  kinds.delete(product.emoji);
  // Gives fewer than three rivals if the catalogue has too few different emojis.
  return shuffled([...kinds.values()], random).slice(0, OTHERS);
}

/**
 * Drops values of a single character, such as the dash for "does not apply", and values with
 * markup, which make no readable answers.
 */
const featuresOf = ({ sheet }: Product) =>
  sheet.groups
    .flatMap(({ features }) => features)
    .filter(({ value }) => value.length > 1 && !value.includes('<'));

/** Questions on the technical data. Wrong answers come from comparable products. */
function sheetQuestions({ products }: Company, product: Product, random: () => number) {
  const { name, sheet } = product;
  // The product itself is among them; its value is sorted out below. Tables with one product share
  // kind 1, but their feature ids differ by table, so they add no wrong answers to each other.
  const compared = products.filter((other) => other.sheet.kind === sheet.kind).flatMap(featuresOf);
  const features = shuffled(featuresOf(product), random);
  const questions = features.flatMap(({ idfeature, feature, value }) => {
    const figures = compared.filter((other) => other.idfeature === idfeature);
    // Equal values of other products must go, or a right answer would count as wrong. With weights
    // of 560 g, 2.9 kg and 2.4 kg, the first product keeps the other two as wrong answers.
    const wrong = unique(figures.map((other) => other.value)).filter((other) => other !== value);
    const question = `What do the technical data of “${name}” say? ${feature}:`;
    // One wrong answer is too few, so a table of two products gives no such question.
    return wrong.length > 1 ? choice(question, value, wrong.slice(0, OTHERS)) : [];
  });
  // Keeps the first feature for each value: two features with the same value couldn't be matched
  // unambiguously.
  const different = features.filter(
    ({ value }, index) => features.findIndex((other) => other.value === value) === index,
  );
  const pairs = different
    .slice(0, OTHERS)
    .map(({ feature, value }): [string, string] => [feature, value]);
  // At most one question of each sort. The features were shuffled, so the first one is a random
  // pick.
  return [
    ...questions.slice(0, 1),
    ...(pairs.length > 1 ? [connect(`The technical data of “${name}”:`, pairs)] : []),
  ];
}

function priceQuestions({ name }: Product, price: number, random: () => number) {
  // Decides both the price shown and the kind of question, which must agree.
  const isRight = random() < 0.5;
  const shown = euros(isRight ? price : price + WRONG_BY);
  return (isRight ? isTrue : isFalse)(`“${name}” costs ${shown}.`);
}

/** Generates questions from a product's data, for products without hand-written ones. */
export function productQuestions(company: Company, product: Product): QuestionSeed[] {
  const random = seededRandom(product.idproduct);
  const { name, description, price, idcategory_store } = product;
  const rivals = rivalsOf(company, product, random);
  const places = shuffled(company.categories, random);
  const place = places.find((category) => category.idcategory_store === idcategory_store);
  // Without a matching category, nothing is removed here. A company with two categories leaves a
  // single wrong name.
  const elsewhere = places.filter((category) => category !== place).slice(0, OTHERS);
  // The sheet questions draw from `random` before the price question does. A price of null or 0
  // skips the price question and its draw.
  return [
    ...sheetQuestions(company, product, random),
    carousel(`“${description}” Which one is that?`, card(product), rivals.map(card)),
    ...(price ? [priceQuestions(product, price, random)] : []),
    chat(
      `“${name}? What is so good about it?” Which answer fits?`,
      description,
      rivals.map((rival) => rival.description),
    ),
    fill(
      `In the catalogue, “${name}” stands under #1.`,
      place?.name ?? '',
      elsewhere.map((category) => category.name),
    ),
  ];
}
