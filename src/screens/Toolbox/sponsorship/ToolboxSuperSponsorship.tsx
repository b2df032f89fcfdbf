/*
 * Fills SponsorPage with the text of a fixed campaign and the ranking of kind 'member', which is
 * paged and shown without ranks. The brand's battle colour, if there is one, decides both the
 * background and which flash picture lies on it.
 */
import { StyleSheet } from 'react-native';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { useTextColor } from '@/components/common/useTextColor';
import { useDates } from '@/localization/useDates';
import { useTexts } from '@/localization/useTexts';
import { fanalytics } from '@/services/analytics';
import { flashes } from '@/theme/firstPictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useMount } from '@/utils/useMount';
import { SponsorPage } from './SponsorPage';

/**
 * The screen name given to analytics.
 */
const view = 'sponsor_super';

/**
 * Dates are plain ISO days, turned into long dates in the member's language on display. The
 * numbers are only put into the text; nothing is calculated from them.
 */
const campaign = { from: '2021-05-21', until: '2021-05-27', referrals: 80, xp: 100 };

/** A campaign of May 2021, over the individual ranking. Nothing in the app leads here. */
export default function ToolboxSuperSponsorship() {
  const { t } = useTexts();
  const dateText = useDates();
  const brand = useBrand();
  const textColor = useTextColor();
  // Kept apart from background, with null for no brand colour, because the flash is light over a
  // brand's colour and dark over the theme's.
  const own = brand((s) => s.battle.backgroundColor.general, null);
  const background = own ?? colors.battle;
  // Logged once per mount, not on each render.
  useMount(() => fanalytics.logScreenView(view));
  return (
    <SponsorPage
      kind="member"
      background={background}
      flash={own ? flashes.light : flashes.dark}
      closeColor={brand((s) => s.home.actuality.close_color, colors.white)}
      title={[
        {
          text: t('sponsor_super_rank_title_part1'),
          color: textColor((s) => s.sponsor.color.sponsor_titlepart1, colors.white, background),
        },
        {
          text: ` ${t('sponsor_super_rank_title_part2')}`,
          color: textColor((s) => s.sponsor.color.sponsor_titlepart2, colors.gold, background),
        },
      ]}
    >
      <Text style={[styles.text, { color: legible(colors.white, background, 4.5) }]}>
        {t('sponsor_super_rank_text', {
          date_start: dateText(campaign.from, 'longDate') ?? '',
          date_end: dateText(campaign.until, 'longDate') ?? '',
          sponsor_count_up: campaign.referrals,
          sponsor_win_up: campaign.xp,
        })}
      </Text>
    </SponsorPage>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: fonts.gilroy.light, lineHeight: 22, textAlign: 'center' },
});
