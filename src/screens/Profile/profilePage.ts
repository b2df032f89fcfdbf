import { legible } from '@/components/common/legible';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** Colours of the profile pages: the company's, or ours. */
export function useProfilePage() {
  const background = useBrand()((s) => s.profile.backgroundColor.general, colors.profil);
  return {
    /** Props for `AppLayout`. */
    page: { backgroundColor: background, backgroundImage: flashes.light },
    /** Colour of texts on the page. */
    color: legible(colors.white, background, 4.5),
  };
}
