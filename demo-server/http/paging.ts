import { integer, optional, orEmpty } from './fields.ts';

export type Page = { offset: number; limit: number };

/** The requested part of a list. */
export const pageFields = {
  offset: optional(orEmpty(integer)),
  limit: optional(orEmpty(integer)),
};

/** `size`: the limit if the request has none. */
export const pageOf = (
  wanted: { offset?: number | null; limit?: number | null },
  size = 10,
): Page => ({ offset: wanted.offset ?? 0, limit: wanted.limit ?? size });
