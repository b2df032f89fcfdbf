import { legible } from '@/components/common/legible';
import { colors } from '@/theme/theme';
import type { Brand } from '@/theme/useBrand';

/** The company's colour for the sign-in, or ours if white text isn't legible on it. */
export function signInBackground(brand: Brand): string {
  const chosen = brand((s) => s.auth.backgroundColor, colors.challenge);
  return legible(colors.white, chosen) === colors.white ? chosen : colors.challenge;
}
