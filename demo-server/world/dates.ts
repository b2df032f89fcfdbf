import { format } from 'date-fns/format';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** "2026-05-31 18:30:00", as every date of an answer is written: the app reads it as local time. */
export const dateText = (at: number) => format(at, 'yyyy-MM-dd HH:mm:ss');

export const seconds = (at: number) => Math.floor(at / 1000);
