import { decodeHtml } from '@/utils/decodeHtml';

export type Body = Record<string, unknown>;

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}

function encode(text: string): string {
  return encodeURIComponent(text).replace(
    /[!'()*]/g,
    (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`,
  );
}

function pairs(name: string, value: unknown): string[] {
  if (value === undefined) return [];
  if (!isRecord(value)) return [`${encode(name)}=${encode(String(value ?? ''))}`];
  return Object.entries(value).flatMap(([key, inner]) => pairs(`${name}[${key}]`, inner));
}

/** Lists travel as `name[0]=…`, null as an empty value; what is undefined stays at home. */
export function encodeBody(body: Body): string {
  return Object.entries(body)
    .flatMap(([name, value]) => pairs(name, value))
    .join('&');
}

const NUMBER = /^(0|[1-9]\d{0,14})$/;

/** Fields that are counted with. As texts, "900" would be more than "1000", and "0" would be some. */
const FIGURES = new Set(
  `attempt available battle battle_lost battle_opponent_lost battle_opponent_total
  battle_opponent_won battle_total battle_win battle_won battles coins collection_likes
  collections_comments count count_total duration evaluation lesson_available lesson_complete
  lesson_likes lessons_available lessons_complete lessons_progress likes limit medals medals_bronze
  medals_gold medals_none medals_silver notifications offset position products_available questions
  rank rank_count rank_xp ranking ranking_count ranking_xp score stock stock_sum total total_members
  total_pos_year view xp xp_earned xp_minimum`.split(/\s+/),
);

/** The number that an id is, however the server has written it. */
export const toId = (value: unknown) =>
  typeof value === 'string' && NUMBER.test(value) ? Number(value) : value;

/**
 * The server writes HTML character references in every text of an answer, and ids and figures now as
 * numbers, now as texts. Both are put right in place, since copying a whole catalogue would take
 * longer than reading it. `name`: the field that the value stands under, or the list that it stands in.
 */
export function decodeTexts(value: unknown, name = ''): unknown {
  if (typeof value === 'string') {
    const isNumber = name.startsWith('id') || FIGURES.has(name);
    if (isNumber && NUMBER.test(value)) return Number(value);
    return value.includes('&') ? decodeHtml(value) : value;
  }
  if (!isRecord(value)) return value;
  const isList = Array.isArray(value);
  for (const key in value) {
    const decoded = decodeTexts(value[key], isList ? name : key);
    if (decoded !== value[key]) value[key] = decoded;
  }
  return value;
}
