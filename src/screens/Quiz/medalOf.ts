import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { medalsConfig } from '@/utils/medalsConfig';

type MedalLook = { icon: number; color: string };

const another: MedalLook = { icon: pictures.profile.medal, color: colors.silver };

/** Icon and colour of a medal, by the server's name for it, such as "GOLD". */
export function medalOf(name: string): MedalLook {
  const known: Record<string, MedalLook> = medalsConfig;
  return known[name.toLowerCase()] ?? another;
}
