import { useBattleLook } from '@/components/Battles/useBattleLook';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** Background of the app's loading page, or of the battle pages. */
export function useLandingLook(isBattle: boolean) {
  const brand = useBrand();
  const { page } = useBattleLook();
  if (isBattle) return page;
  const backgroundColor = brand((s) => s.auth.backgroundColor, colors.challenge);
  return { backgroundColor, backgroundImage: flashes.light };
}
