/** Groups digits by three: 10000 becomes "10 000". */
export function numberWithSpaces(value: number | string): string {
  return String(value).replace(/\B(?=(\d{3})+(?!\d))/g, ' ');
}

/** The numbers from `start` towards `stop`, both included where the steps meet them. */
export function range(start: number, stop: number, step: number): number[] {
  const length = Math.max(0, Math.trunc((stop - start) / step + 1));
  return Array.from({ length }, (_, index) => start + index * step);
}
