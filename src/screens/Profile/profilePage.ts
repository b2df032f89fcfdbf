import { legible } from '@/components/common/legible';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** What the pages around the profile wear: the company's colour, else ours. */
export function useProfilePage() {
  const background = useBrand()((s) => s.profile.backgroundColor.general, colors.profil);
  return {
    /** For the frame. */
    page: { backgroundColor: background, backgroundImage: flashes.light },
    /** Of the texts on it. */
    color: legible(colors.white, background, 4.5),
  };
}
