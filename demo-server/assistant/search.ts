import type { Company, Product } from '../world/types.ts';
import { meaningOf, stemsOf } from './words.ts';

/** A possible answer. Words in its title count twice. */
type Entry = {
  title: string[];
  category: string[];
  text: string[];
  product?: Product;
  answer?: string;
};

const withoutTags = (html: string) =>
  html
    .replace(/<\/(li|p)>/g, ' ')
    .replace(/<[^>]+>/g, '')
    .replace(/\s+/g, ' ')
    .trim();

function productEntry(company: Company, product: Product): Entry {
  const category = company.categories.find(
    ({ idcategory_store }) => idcategory_store === product.idcategory_store,
  );
  const lesson = company.lessons.find(({ idlesson }) => idlesson === product.idlesson);
  const values = product.sheet.groups.flatMap(({ features }) => features.map(({ value }) => value));
  return {
    title: stemsOf(product.name),
    category: stemsOf(category?.name ?? ''),
    text: stemsOf([category?.name, product.description, lesson?.title, ...values].join(' ')),
    product,
  };
}

/** All that the assistant can find: products, the rules of the game and the FAQ. */
function entriesOf(company: Company): Entry[] {
  const documents = Object.values(company.documents).flatMap(({ categories }) => categories);
  return [
    ...documents.flatMap(({ contents }) =>
      contents.map(({ title, content }) => {
        const answer = withoutTags(content);
        return { title: meaningOf(title).flat(), category: [], text: stemsOf(answer), answer };
      }),
    ),
    ...company.products
      .filter(({ status, price }) => status === 'on' && price !== null)
      .map((product) => productEntry(company, product)),
  ];
}

/** The price limit in a question such as "under 100 €". */
function budgetOf(question: string): number {
  const amount = /\b(?:under|below|up to|less than|max(?:imum)?)\s*€?\s*(\d+)/i.exec(question);
  return amount ? Number(amount[1]) : Number.POSITIVE_INFINITY;
}

const holds = (list: string[], word: string[]) => word.some((same) => list.includes(same));

/** How well an entry answers the question, by the weight of the words found. 0: not at all. */
function fit({ title, category, text, answer }: Entry, words: string[][], weights: number[]) {
  const found = words.map((word) => (holds(title, word) ? 2 : Number(holds(text, word))));
  const share = found.filter(Boolean).length / words.length;
  const isNamed = words.some((word) => holds([...title, ...category], word));
  if (share < 0.5 || (share === 0.5 && !isNamed)) return 0;
  // Ties: prefer texts with more of these words, and answers with shorter titles.
  const often = text.filter((word) => holds([word], words.flat())).length;
  const bonus = (often - (answer ? title.length : 0)) / 100;
  return found.reduce((sum, times, index) => sum + times * (weights[index] ?? 0), bonus);
}

/** The best answers first; none where the question is about something else. */
export function search(company: Company, question: string): Entry[] {
  const budget = budgetOf(question);
  const words = meaningOf(question.replace(/(?<=\b(under|below|to|than)\s*€?\s*)\d+/gi, ''));
  const entries = entriesOf(company);
  // Words that most entries contain weigh little.
  const weights = words.map((word) => {
    const count = entries.filter(({ title, text }) => holds([...title, ...text], word)).length;
    return count ? Math.log((entries.length + 1) / count) : 0;
  });
  return entries
    .filter(({ product }) => (product?.price ?? 0) <= budget)
    .map((entry) => ({ entry, score: fit(entry, words, weights) }))
    .filter(({ score }) => score > 0.5)
    .sort((one, other) => other.score - one.score)
    .map(({ entry }) => entry);
}
