/**
 * The moment that the server means by "2026-12-31 18:00:00", without a zone: by the member's own clock.
 * Phones read dates in this one form alone.
 */
export const localDate = (text: string) =>
  new Date(`${text.slice(0, 10)}T${text.slice(11) || '00:00:00'}`);
