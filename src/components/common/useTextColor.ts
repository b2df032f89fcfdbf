import type { StoreSettings } from '@/records/settings/storeSettings';
import { useBrand } from '@/theme/useBrand';
import { legible } from './legible';

/**
 * Returns the company's colour for a text, or ours. The company's colour is only replaced if it is
 * invisible on its background. Ours needs more contrast, as nobody chose it for that background.
 *
 *     const textColor = useTextColor();
 *     textColor((s) => s.battle.color.title, colors.challenge, background)
 */
export function useTextColor() {
  const brand = useBrand();
  return (
    pick: (settings: StoreSettings) => string | null,
    ours: string,
    background: string,
    // The contrast of our yellow on our purple.
    contrast = 4,
  ): string => {
    const own = brand(pick, null);
    return own ? legible(own, background) : legible(ours, background, contrast);
  };
}

export type PickTextColor = ReturnType<typeof useTextColor>;
