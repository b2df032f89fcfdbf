export type Row<T> = { who: T; points: number; rank: number };

/** Best first. Equal points share a rank. */
export function rank<T>(all: readonly T[], pointsOf: (one: T) => number): Row<T>[] {
  const rows = all
    .map((who) => ({ who, points: pointsOf(who) }))
    .sort((one, other) => other.points - one.points);
  let place = 0;
  return rows.map((row, index) => {
    if (row.points !== rows[index - 1]?.points) place = index + 1;
    return { ...row, rank: place };
  });
}
