import { integer, optional, orEmpty } from './fields.ts';

export type Page = { offset: number; limit: number };

/** Which part of a list is wanted. */
export const pageFields = {
  offset: optional(orEmpty(integer)),
  limit: optional(orEmpty(integer)),
};

/** `size`: how much of it comes when the request names no limit. */
export const pageOf = (
  wanted: { offset?: number | null; limit?: number | null },
  size = 10,
): Page => ({ offset: wanted.offset ?? 0, limit: wanted.limit ?? size });
