import { format } from 'date-fns/format';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** "2026-05-31 18:30:00", as every date of an answer is written: the app reads it as local time. */
export const dateText = (at: number) => format(at, 'yyyy-MM-dd HH:mm:ss');

/** The number of a day in local time: what there is once a day changes at midnight. */
export const dayOf = (at: number) =>
  Math.floor((at - new Date(at).getTimezoneOffset() * MINUTE) / DAY);

export const seconds = (at: number) => Math.floor(at / 1000);
