import { useInk } from '@/components/common/useInk';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** What all pages of battles wear: the company's colours, else ours. */
export function useBattleLook() {
  const brand = useBrand();
  const ink = useInk();
  const own = brand((s) => s.battle.backgroundColor.general, null);
  const ground = own ?? colors.battle;
  return {
    /** For the frame. */
    page: { backgroundColor: ground, backgroundImage: own ? flashes.light : flashes.dark },
    ground,
    title: ink((s) => s.battle.color.title, colors.challenge, ground),
    text: ink((s) => s.battle.color.texte, colors.black, ground),
  };
}
