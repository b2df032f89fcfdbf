import { chance, shuffled } from '../chance.ts';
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
import type { Company, Product } from '../types.ts';

const OTHERS = 3;
const WRONG_BY = 50;

const euros = (price: number) => `${price} €`;
const card = ({ emoji, name }: Product) => `${emoji} ${name}`;

/** One product of each kind and price, so that no two can be taken for each other. */
function rivalsOf(company: Company, product: Product, random: () => number): Product[] {
  const differ = (key: 'emoji' | 'price', list: Product[]) =>
    list.filter((one, index) => list.findIndex((other) => other[key] === one[key]) === index);
  const sold = company.products.filter((other) => other.price && other.emoji !== product.emoji);
  const kinds = differ('emoji', sold).filter((other) => other.price !== product.price);
  return shuffled(differ('price', kinds), random).slice(0, OTHERS);
}

function priceQuestions(product: Product, price: number, rivals: Product[], random: () => number) {
  const { name } = product;
  const shown = random() < 0.5 ? price : price + WRONG_BY;
  const judge = shown === price ? isTrue : isFalse;
  const prices = [product, ...rivals].map((sold): [string, string] => [
    sold.name,
    euros(sold.price ?? 0),
  ]);
  return [
    judge(`“${name}” costs ${euros(shown)}.`),
    connect('Which price belongs to which product?', prices),
  ];
}

/** Questions that a product's own record answers, for products that nobody wrote any for. */
export function productQuestions(company: Company, product: Product): QuestionSeed[] {
  const random = chance(product.idproduct);
  const { name, description, price } = product;
  const rivals = rivalsOf(company, product, random);
  const brandNames = company.brands.map(({ brand }) => brand);
  const brand = company.brands.find(({ idbrand }) => idbrand === product.idbrand)?.brand ?? '';
  const otherBrands = shuffled(brandNames, random).filter((other) => other !== brand);
  const category = company.categories.find(
    ({ idcategory_store }) => idcategory_store === product.idcategory_store,
  );
  const otherCategories = shuffled(company.categories, random).filter((one) => one !== category);
  const place = category?.name ?? '';
  const otherPlaces = otherCategories.map((one) => one.name);
  return [
    brand
      ? choice(`Who makes “${name}”?`, brand, otherBrands.slice(0, OTHERS))
      : choice(`Where do you find “${name}”?`, place, otherPlaces.slice(0, OTHERS)),
    carousel(`“${description}” Which product is that?`, card(product), rivals.map(card)),
    ...(price ? priceQuestions(product, price, rivals, random) : []),
    chat(
      `“${name}? What is so good about it?” Which answer fits?`,
      description,
      rivals.map((rival) => rival.description),
    ),
    fill(
      `You find “${name}” under #1${brand && ' and its maker is #2'}.`,
      [place, brand].filter(Boolean),
      [otherPlaces[0] ?? '', otherBrands[0] ?? ''].filter(Boolean),
    ),
  ];
}
