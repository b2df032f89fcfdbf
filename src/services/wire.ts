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

/** Lists are sent as `name[0]=…`, null as an empty value, and undefined not at all. */
export function encodeBody(body: Body): string {
  return Object.entries(body)
    .flatMap(([name, value]) => pairs(name, value))
    .join('&');
}

const NUMBER = /^(0|[1-9]\d{0,14})$/;

/** Must be numbers: as strings, "900" > "1000" and "0" is truthy. Checked by `domains.test.ts`. */
export const FIGURES = `attempt available average_quizz average_quizz_last_period battle battle_lost
  battle_opponent_lost battle_opponent_total battle_opponent_won battle_total battle_win
  battle_won battles coins coins_get coins_product coins_validate collection_likes
  collections_comments count count_1 count_2 count_3 count_4 count_5 count_question count_total
  duration evaluation formation_rate lesson_available lesson_average lesson_complete lesson_likes
  lessons lessons_available lessons_complete lessons_progress lessons_quizz_available
  lessons_rate lessons_rate_last_period likes limit max_questions medals medals_bronze
  medals_gold medals_none medals_silver member_complete member_pos_complete members_available
  members_completed min_questions min_quizz month notifications offset position
  products_available questions questions_correct_count questions_count quizz_average
  quizz_duration_average quizz_score_average quizz_time_sum rank rank_count rank_global rank_pos
  rank_store rank_store_pos rank_xp ranking ranking_count ranking_xp rate rating score stock
  stock_sum timestamp total total_members total_pos_year vat_rate view xp xp_earned xp_get
  xp_minimum xp_product xp_validate`;
const figures = new Set(FIGURES.split(/\s+/));

/** Booleans. Servers may write them as strings, and "0" or "no" would be truthy. */
const FLAGS = new Set(
  `first_login is_collection_liked is_collection_todo isCompleted likeable update_required`.split(
    ' ',
  ),
);
const FALSE = /^(0|no|off|false)?$/;

/** Names. Servers may send one like "4711" as a number. */
const NAMES = new Set(
  'brand category firstname group lastname name registration_num title username'.split(' '),
);

/** Single records. If there is none, the server sends null or an empty list. */
const SINGLE = new Set(['achievement', 'brand', 'comment', 'current', 'score']);

/** Converts an id to a number if the server has sent it as a string. */
export const toId = (value: unknown) =>
  typeof value === 'string' && NUMBER.test(value) ? Number(value) : value;

/** Dates that mean "none": a database's zero date, and what PHP makes of it. */
const NO_DATE = /^(0000-00-00|-0001-11-30|1969-12-31|1970-01-01)/;

const DATES = new Set(
  `create create_date date end_date expired member_delete ranking_end_date ranking_start_date
  read_date release_date request_delete request_delete_expired start_date`.split(/\s+/),
);

/** Some servers write dates in seconds or milliseconds since 1970; 0 and false mean "none". */
const STAMP = /^(0|false|\d{10}|\d{13})$/;

function dateOf(count: number): string | null {
  return count ? new Date(count < 1e11 ? count * 1000 : count).toISOString() : null;
}

const PLACE = /^\d+$/;

/**
 * Whether a record is really a list: once the server has removed entries, it sends
 * {"0": …, "2": …}. An empty record also counts as a list, which looks just as empty to code that
 * reads a record.
 */
function isListInDisguise(content: Record<string, unknown>, name: string): boolean {
  // Numeric keys always come first, so the first key is enough for most records.
  for (const first in content) {
    if (!PLACE.test(first)) return false;
    // The answers for a text's blanks are a record: their keys are the blanks' numbers.
    if (name === 'answers' && !isRecord(content[first])) return false;
    return Object.keys(content).every((key) => PLACE.test(key));
  }
  return true;
}

/**
 * Decodes an answer: HTML character references in texts, numbers sent as strings, lists sent as
 * records. Changes it in place, as copying a whole catalogue would take longer than parsing it.
 * `name`: the field that holds the value, or that of the list around it.
 */
export function decodeTexts(value: unknown, name = ''): unknown {
  if (DATES.has(name) && STAMP.test(String(value))) return dateOf(Number(value));
  if (typeof value === 'string') {
    const isNumber = name.startsWith('id') || figures.has(name);
    if (isNumber && NUMBER.test(value)) return Number(value);
    if (FLAGS.has(name)) return !FALSE.test(value);
    if (NO_DATE.test(value)) return null;
    return value.includes('&') ? decodeHtml(value) : value;
  }
  if (typeof value === 'number' && NAMES.has(name)) return String(value);
  if (!isRecord(value)) return value;
  const isList = Array.isArray(value);
  if (name && !isList && isListInDisguise(value, name))
    return decodeTexts(Object.values(value), name);
  if (isList && !value.length && SINGLE.has(name)) return null;
  for (const key in value) {
    const decoded = decodeTexts(value[key], isList ? name : key);
    if (decoded !== value[key]) value[key] = decoded;
  }
  return value;
}
