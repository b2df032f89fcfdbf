import qs from 'qs';
import { decodeHtml } from '@/utils/text';

export type Body = Record<string, unknown>;

/** Lists travel as `name[0]=…`, null as an empty value; what is undefined stays at home. */
export function encodeBody(body: Body): string {
  return qs.stringify(body, { arrayFormat: 'indices' });
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}

/** The server writes HTML character references in every text of an answer. */
export function decodeTexts(value: unknown): unknown {
  if (typeof value === 'string') return value.includes('&') ? decodeHtml(value) : value;
  if (Array.isArray(value)) return value.map(decodeTexts);
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, decodeTexts(inner)]));
}
