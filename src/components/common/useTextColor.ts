import type { StoreSettings } from '@/records/settings/storeSettings';
import { useBrand } from '@/theme/useBrand';
import { legible } from './legible';

/**
 * Gives the company's colour for a text, else ours. What a company has chosen stays, unless nobody
 * could tell it from its ground. Ours has to be read there: nobody has chosen the two together.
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
    // Our yellow on our purple has just that.
    contrast = 4,
  ): string => {
    const own = brand(pick, null);
    return own ? legible(own, background) : legible(ours, background, contrast);
  };
}

export type PickTextColor = ReturnType<typeof useTextColor>;
