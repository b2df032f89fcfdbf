/**
 * Reads a server date such as "2026-12-31 18:00:00", which has no time zone, as local time. Phones
 * only parse this one format.
 */
export const localDate = (text: string) =>
  new Date(`${text.slice(0, 10)}T${text.slice(11) || '00:00:00'}`);
