const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** "2026-05-31 18:30:00", as every date of an answer is written. */
export const dateText = (at: number) => new Date(at).toISOString().slice(0, 19).replace('T', ' ');

export const seconds = (at: number) => Math.floor(at / 1000);
