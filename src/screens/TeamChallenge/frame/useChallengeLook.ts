import { legible } from '@/components/common/legible';
import { useTextColor } from '@/components/common/useTextColor';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** Colours of the team challenge pages: the company's, or ours. */
export function useChallengeLook() {
  const brand = useBrand();
  const textColor = useTextColor();
  const background = brand((s) => s.home.challenge_team.teamchallenge_topbg, colors.battle);
  const isBranded = brand((s) => s.battle.backgroundColor.general, null) !== null;
  return {
    /** Props for `AppLayout`. */
    page: {
      backgroundColor: background,
      backgroundImage: isBranded ? flashes.light : flashes.dark,
      bottomColor: colors.white,
    },
    background,
    /** Colour of texts on the background. */
    text: textColor(
      (s) => s.home.challenge_team.teamchallenge_toptext,
      colors.challenge,
      background,
    ),
    /** Background of selected options and of the first rank. */
    selection: brand((s) => s.home.challenge_team.teamchallenge_step_selection, colors.defi),
    /** Colour of headings on the white sheet. */
    section: legible(
      brand((s) => s.home.challenge_team.teamchallenge_home_section, colors.profil),
      colors.white,
    ),
  };
}
