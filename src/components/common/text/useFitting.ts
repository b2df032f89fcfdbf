/** Lets a text with a line limit shrink, down to 70 % of its size, until it fits. */
export function useFitting(on: boolean, _content: unknown): object {
  return on ? { adjustsFontSizeToFit: true, minimumFontScale: 0.7 } : {};
}
