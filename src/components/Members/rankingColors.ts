import { type PickTextColor, useTextColor } from '@/components/common/useTextColor';
import { colors } from '@/theme/theme';
import { type Brand, useBrand } from '@/theme/useBrand';
import type { RowColors } from './rowColors';

export type RankingColors = RowColors & { level: string };

const { profil, white, defi, challenge } = colors;

function chosen(
  brand: Brand,
  textColor: PickTextColor,
  ranking: number,
  isCurrent: boolean,
): RankingColors {
  if (isCurrent) {
    const background = brand((s) => s.user.current.backgroundColor, profil);
    return {
      background,
      title: textColor((s) => s.user.current.title, white, background),
      subtitle: textColor((s) => s.user.current.subtitle, white, background),
      xp: textColor((s) => s.user.current.xp, defi, background),
      level: textColor((s) => s.user.current.level, white, background),
    };
  }
  if (ranking === 1) {
    const background = brand((s) => s.user.first.backgroundColor, defi);
    return {
      background,
      title: textColor((s) => s.user.first.title, white, background),
      subtitle: textColor((s) => s.user.first.subtitle, white, background),
      xp: textColor((s) => s.user.first.xp, white, background),
      level: textColor((s) => s.user.first.level, challenge, background),
    };
  }
  return {
    background: white,
    title: profil,
    subtitle: profil,
    xp: textColor((s) => s.user.generic.xp, defi, white),
    level: textColor((s) => s.user.generic.level, challenge, white),
  };
}

/** The company's colours for a row of a ranking: the first one, the member's own, any other. */
export function useRankingColors(ranking: number, isCurrent: boolean) {
  const brand = useBrand();
  const textColor = useTextColor();
  const isFirst = ranking === 1;
  return {
    ...chosen(brand, textColor, ranking, isCurrent),
    /** Colour of the disc behind the rank. */
    badge: isCurrent
      ? brand((s) => s.user.current.rank, defi)
      : isFirst
        ? brand((s) => s.user.first.rank, defi)
        : undefined,
    /** Outline of the member's own row within the list. */
    edge: brand((s) => s.user.current.backgroundColor, profil),
  };
}
