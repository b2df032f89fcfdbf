import { legible } from '@/components/common/legible';
import { useTextColor } from '@/components/common/useTextColor';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** What the pages of team challenges wear: the company's colours, else ours. */
export function useChallengeLook() {
  const brand = useBrand();
  const textColor = useTextColor();
  const background = brand((s) => s.home.challenge_team.teamchallenge_topbg, colors.battle);
  const isBranded = brand((s) => s.battle.backgroundColor.general, null) !== null;
  return {
    /** For the frame. */
    page: {
      backgroundColor: background,
      backgroundImage: isBranded ? flashes.light : flashes.dark,
      bottomColor: colors.white,
    },
    background,
    /** Of all that is written on it. */
    text: textColor(
      (s) => s.home.challenge_team.teamchallenge_toptext,
      colors.challenge,
      background,
    ),
    /** Of what is chosen, or leads. */
    selection: brand((s) => s.home.challenge_team.teamchallenge_step_selection, colors.defi),
    /** On the sheet. */
    section: legible(
      brand((s) => s.home.challenge_team.teamchallenge_home_section, colors.profil),
      colors.white,
    ),
  };
}
