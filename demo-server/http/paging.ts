import { optional, orEmpty, whole } from './fields.ts';

const PAGE = 10;

export type Page = { offset: number; limit: number };

/** Which part of a list is wanted. */
export const pageFields = {
  offset: optional(orEmpty(whole)),
  limit: optional(orEmpty(whole)),
};

export const pageOf = (wanted: { offset?: number | null; limit?: number | null }): Page => ({
  offset: wanted.offset ?? 0,
  limit: wanted.limit ?? PAGE,
});
