import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useTextColor } from './useTextColor';

/** The company's colours for its main buttons (`primary`) and for those beside them. */
export function useButtonColors(kind: 'primary' | 'secondary') {
  const brand = useBrand();
  const textColor = useTextColor();
  const [background, text] =
    kind === 'primary' ? [colors.defi, colors.profil] : [colors.profil, colors.white];
  const backgroundColor = brand((s) => s.general.buttons[kind].backgroundColor, background);
  return {
    backgroundColor,
    color: textColor((s) => s.general.buttons[kind].color, text, backgroundColor),
  };
}
