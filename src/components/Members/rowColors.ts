import { legible } from '@/components/common/legible';
import { colors } from '@/theme/theme';
import { type Brand, useBrand } from '@/theme/useBrand';

export interface RowState {
  /** Whether it is picked; given only where rows can be. */
  isSelected?: boolean | undefined;
  /** Background of a picked row. */
  customSelectedColor?: string | null | undefined;
  /** False for who can't be picked. */
  isAvailable?: boolean;
}

/** `xp`: of all figures. */
export type RowColors = Record<'background' | 'title' | 'subtitle' | 'xp', string>;

const { profil, white, defi, challenge } = colors;

/** The same colours, those of the texts such that they can be read on the row. */
export function readable<Colors extends RowColors>(look: Colors, contrast?: number): Colors {
  const { background } = look;
  const texts = Object.entries(look).map(([name, color]) => [
    name,
    legible(color, background, contrast),
  ]);
  return { ...Object.fromEntries(texts), background };
}

function chosen(brand: Brand, state: RowState): RowColors {
  const text = { title: profil, subtitle: profil };
  if (state.isSelected) {
    const picked = state.customSelectedColor || brand((s) => s.battle.color.title, challenge);
    // Ours on the company's colour: it has to be read, not only seen.
    const ink = legible(profil, picked, 4.5);
    return { title: ink, subtitle: ink, background: picked, xp: white };
  }
  if (state.isAvailable === false) {
    const background = brand((s) => s.general.inactiveCard, colors.inactive);
    return { ...text, background, xp: profil };
  }
  return { ...text, background: white, xp: brand((s) => s.user.generic.xp, defi) };
}

/** The company's colours for a row. */
export function useRowColors(state: RowState): RowColors {
  return readable(chosen(useBrand(), state), 4.5);
}
