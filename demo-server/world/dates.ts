import { format } from 'date-fns/format';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The date format of all answers, "2026-05-31 18:30:00". The app reads it as local time. */
export const dateText = (at: number) => format(at, 'yyyy-MM-dd HH:mm:ss');

/** Number of the day in local time, so that daily things change at midnight. */
export const dayOf = (at: number) =>
  Math.floor((at - new Date(at).getTimezoneOffset() * MINUTE) / DAY);

export const seconds = (at: number) => Math.floor(at / 1000);
