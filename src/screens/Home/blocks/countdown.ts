/**
 * Seconds left until midnight, when the day's challenge ends. `instant`: the server's time, in
 * seconds since 1970.
 */
export function secondsLeft(instant: number): number {
  const midnight = new Date(instant * 1000).setHours(24, 0, 0, 0);
  return Math.ceil(midnight / 1000 - instant) - 1;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Formats a time as "15h59m59s". */
export function clockText(seconds: number): string {
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60) % 24;
  return `${twoDigits(hours)}h${twoDigits(minutes % 60)}m${twoDigits(seconds % 60)}s`;
}
