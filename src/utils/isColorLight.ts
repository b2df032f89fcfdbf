/** Whether a six-digit colour needs dark text on it. Other formats count as dark. */
export function isColorLight(color: string): boolean {
  const digits = color.replace('#', '');
  const part = (at: number) => Number.parseInt(digits.slice(at, at + 2), 16);
  return (299 * part(0) + 587 * part(2) + 114 * part(4)) / 1000 > 155;
}
