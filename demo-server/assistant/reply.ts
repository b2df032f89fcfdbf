import { dateText } from '../world/dates.ts';
import type { Company, Member } from '../world/types.ts';
import { about, aboutFeature, compare, inOneLine } from './about.ts';
import { productsNamed } from './named.ts';
import { search } from './search.ts';
import { phrase, smallTalk } from './smallTalk.ts';
import { languageOf } from './words.ts';

/** A question about the product named before: "And how heavy is it?" */
const POINTS_BACK = /\b(it|its|that one|this one)\b|^and\b/i;

function advice(company: Company, question: string): string | undefined {
  const found = search(company, question);
  const [best] = found;
  if (!best?.product) return best?.answer;
  const { kind } = best.product.sheet;
  const alike = found.flatMap(({ product }) => (product?.sheet.kind === kind ? [product] : []));
  if (/\bcheap/i.test(question)) alike.sort((a, b) => Number(a.price) - Number(b.price));
  const [first = best.product, second] = alike;
  return [
    `I would reach for this one. ${inOneLine(first)}`,
    second && `And if that is not it? ${inOneLine(second)}`,
  ]
    .filter(Boolean)
    .join('\n');
}

/** Answers "Which deals are running?" */
function offers({ promos }: Company): string | undefined {
  const now = dateText(Date.now());
  const running = promos
    .flatMap(({ products_groups }) => products_groups)
    .filter(({ start_date, end_date }) => start_date <= now && (!end_date || end_date >= now));
  const names = new Set(running.flatMap(({ products }) => products.map(({ title }) => title)));
  if (!names.size) return undefined;
  return `You can make somebody happy with these today: ${[...names].join(', ')}. The conditions are in the toolbox, under the deals.`;
}

/**
 * Answers from what the company knows: its catalogue, its rules and its FAQ. The same question always
 * gets the same answer. `before`: the member's last question and its answer.
 */
export function replyTo(company: Company, member: Member, question: string, before = ''): string {
  const language = languageOf(question) ?? member.language;
  const talk = smallTalk(question, language);
  if (talk) return talk;
  const [one, other] = productsNamed(company, question);
  if (one && other) return compare(company, one, other);
  if (one) return aboutFeature(company, one, question) ?? about(company, one);
  if (/\b(offers?|deals?|promotions?|discounts?)\b/i.test(question)) {
    const running = offers(company);
    if (running) return running;
  }
  const [last] = POINTS_BACK.test(question) ? productsNamed(company, before) : [];
  const more = last && aboutFeature(company, last, question);
  return more ?? advice(company, question) ?? phrase('lost', language);
}
