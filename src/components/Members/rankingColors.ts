import { colors } from '@/theme/theme';
import { type Brand, useBrand } from '@/theme/useBrand';
import { type RowColors, readable } from './rowColors';

export type RankingColors = RowColors & { level: string };

const { profil, white, defi, challenge } = colors;

function chosen(brand: Brand, ranking: number, isCurrent: boolean): RankingColors {
  if (isCurrent) {
    return {
      background: brand((s) => s.user.current.backgroundColor, profil),
      title: brand((s) => s.user.current.title, white),
      subtitle: brand((s) => s.user.current.subtitle, white),
      xp: brand((s) => s.user.current.xp, defi),
      level: brand((s) => s.user.current.level, white),
    };
  }
  if (ranking === 1) {
    return {
      background: brand((s) => s.user.first.backgroundColor, defi),
      title: brand((s) => s.user.first.title, white),
      subtitle: brand((s) => s.user.first.subtitle, white),
      xp: brand((s) => s.user.first.xp, white),
      level: brand((s) => s.user.first.level, challenge),
    };
  }
  return {
    background: white,
    title: profil,
    subtitle: profil,
    xp: brand((s) => s.user.generic.xp, defi),
    level: brand((s) => s.user.generic.level, challenge),
  };
}

/** The company's colours for a row of a ranking: the first one, the member's own, any other. */
export function useRankingColors(ranking: number, isCurrent: boolean) {
  const brand = useBrand();
  const isFirst = ranking === 1;
  return {
    // Its figures are small.
    ...readable(chosen(brand, ranking, isCurrent), 4.5),
    /** Of the disc behind the place. */
    badge: isCurrent
      ? brand((s) => s.user.current.rank, defi)
      : isFirst
        ? brand((s) => s.user.first.rank, defi)
        : undefined,
    /** Around the member's own row among the others. */
    edge: brand((s) => s.user.current.backgroundColor, profil),
  };
}
