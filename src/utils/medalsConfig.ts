import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';

const { gold, silver, bronze } = pictures.medals;

/** How a medal is drawn, by its name in lower case. */
export const medalsConfig = {
  gold: { icon: gold, color: colors.gold, fontSize: 25 },
  bronze: { icon: bronze, color: colors.bronze, fontSize: 15 },
  silver: { icon: silver, color: colors.silver, fontSize: 15 },
} as const;
