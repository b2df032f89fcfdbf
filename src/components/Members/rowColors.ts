import { legible } from '@/components/common/legible';
import { useTextColor } from '@/components/common/useTextColor';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

export interface RowState {
  /** Whether the row is selected; undefined if rows can't be. */
  isSelected?: boolean | undefined;
  /** Background of a selected row. */
  customSelectedColor?: string | null | undefined;
  /** False if the row can't be selected. */
  isAvailable?: boolean;
}

/** `xp` is for all numbers. */
export type RowColors = Record<'background' | 'title' | 'subtitle' | 'xp', string>;

const { profil, white, defi, challenge } = colors;

/** The company's colours for a row. */
export function useRowColors(state: RowState): RowColors {
  const brand = useBrand();
  const textColor = useTextColor();
  if (state.isSelected) {
    const background = state.customSelectedColor || brand((s) => s.battle.color.title, challenge);
    const title = legible(profil, background, 4.5);
    return { background, title, subtitle: title, xp: legible(white, background, 4.5) };
  }
  if (state.isAvailable === false) {
    const background = brand((s) => s.general.inactiveCard, colors.inactive);
    const title = legible(profil, background, 4.5);
    return { background, title, subtitle: title, xp: title };
  }
  const xp = textColor((s) => s.user.generic.xp, defi, white);
  return { background: white, title: profil, subtitle: profil, xp };
}
