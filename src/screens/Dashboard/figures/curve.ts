export interface Point {
  x: number;
  y: number;
}

/** A line through all points that lies level at each of them: it never swings beyond a value. */
export function curveThrough([first, ...others]: readonly Point[]): string {
  if (!first) return '';
  let from = first;
  const steps = others.map((to) => {
    const half = (from.x + to.x) / 2;
    const step = `C${half} ${from.y} ${half} ${to.y} ${to.x} ${to.y}`;
    from = to;
    return step;
  });
  return [`M${first.x} ${first.y}`, ...steps].join('');
}

const STEPS = 4;

/** The lines of a scale from nothing to at least the highest value, at whole fives. */
export function scaleFor(values: readonly number[]): number[] {
  const step = 5 * Math.max(1, Math.ceil(Math.max(...values) / (5 * STEPS)));
  return Array.from({ length: STEPS + 1 }, (_, at) => at * step);
}
