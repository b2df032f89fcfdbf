import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** The company's colours for its main buttons (`primary`) and for those beside them. */
export function useButtonColors(kind: 'primary' | 'secondary') {
  const brand = useBrand();
  const [background, text] =
    kind === 'primary' ? [colors.defi, colors.profil] : [colors.profil, colors.white];
  return {
    backgroundColor: brand(
      (settings) => settings.general.buttons[kind].backgroundColor,
      background,
    ),
    color: brand((settings) => settings.general.buttons[kind].color, text),
  };
}
