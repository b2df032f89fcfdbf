import { useTextColor } from '@/components/common/useTextColor';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** Colours of the battle pages: the company's, or ours. */
export function useBattleLook() {
  const brand = useBrand();
  const textColor = useTextColor();
  const own = brand((s) => s.battle.backgroundColor.general, null);
  const background = own ?? colors.battle;
  return {
    /** Props for `AppLayout`. */
    page: { backgroundColor: background, backgroundImage: own ? flashes.light : flashes.dark },
    background,
    title: textColor((s) => s.battle.color.title, colors.challenge, background),
    text: textColor((s) => s.battle.color.texte, colors.black, background),
  };
}
