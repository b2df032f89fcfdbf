import { legible } from '@/components/common/legible';
import { colors } from '@/theme/theme';
import { type Brand, useBrand } from '@/theme/useBrand';

export interface RowState {
  /** Its place in a ranking. The first one has colours of its own. */
  rank?: number | undefined;
  /** The row of the member signed in, or of their shop. */
  isCurrent?: boolean;
  /** Whether it is picked; given only where rows can be. */
  isSelected?: boolean | undefined;
  /** Background of a picked row. */
  customSelectedColor?: string | null | undefined;
  /** False for who can't be picked. */
  isAvailable?: boolean;
}

export interface RowColors {
  background: string;
  title: string;
  subtitle: string;
  xp: string;
  level: string;
  badge: string | undefined;
}

const { profil, white, defi, challenge } = colors;

function chosen(brand: Brand, { rank, isCurrent, ...state }: RowState): RowColors {
  if (isCurrent) {
    return {
      background: brand((s) => s.user.current.backgroundColor, profil),
      title: brand((s) => s.user.current.title, white),
      subtitle: brand((s) => s.user.current.subtitle, white),
      xp: brand((s) => s.user.current.xp, defi),
      level: brand((s) => s.user.current.level, white),
      badge: brand((s) => s.user.current.rank, defi),
    };
  }
  if (rank === 1) {
    return {
      background: brand((s) => s.user.first.backgroundColor, defi),
      title: brand((s) => s.user.first.title, white),
      subtitle: brand((s) => s.user.first.subtitle, white),
      xp: brand((s) => s.user.first.xp, white),
      level: brand((s) => s.user.first.level, challenge),
      badge: brand((s) => s.user.first.rank, defi),
    };
  }
  const text = { title: profil, subtitle: profil, badge: undefined };
  if (state.isSelected) {
    const picked = state.customSelectedColor || brand((s) => s.battle.color.title, challenge);
    return { ...text, background: picked, xp: white, level: white };
  }
  if (state.isAvailable === false) {
    const background = brand((s) => s.general.inactiveCard, colors.inactive);
    return { ...text, background, xp: profil, level: profil };
  }
  return {
    ...text,
    background: white,
    xp: brand((s) => s.user.generic.xp, defi),
    level: brand((s) => s.user.generic.level, challenge),
  };
}

/** The company's colours for a row, those of the texts such that they can be read. */
export function useRowColors(state: RowState): RowColors {
  const { background, badge, ...texts } = chosen(useBrand(), state);
  const readable = Object.fromEntries(
    Object.entries(texts).map(([name, color]) => [name, legible(color, background)]),
  ) as typeof texts;
  return { background, badge, ...readable };
}
