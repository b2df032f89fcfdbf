/*
 * Fills SponsorPage with the colours, title and invitation of the referral ranking, and adds a
 * button that shares the member's code. Colours come from the brand, with the theme as fallback,
 * and the page background is settled first because the text colours are worked out against it. The
 * code comes from the launch answer in the store, so the button appears once a profile with a code
 * is there.
 */
import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/common/HtmlText';
import { Icon } from '@/components/common/Icon';
import { legible } from '@/components/common/legible';
import { Pressable, TOUCH_TARGET } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { useShare } from '@/components/common/useShare';
import { useTextColor } from '@/components/common/useTextColor';
import { useTexts } from '@/localization/useTexts';
import { fanalytics } from '@/services/analytics';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { flashes } from '@/theme/firstPictures';
import { colors, fonts, theme } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { SponsorPage } from './SponsorPage';

/** The member's referral code, which new members enter to name their sponsor. */
function SponsorCode({ code, color }: { code: string; color: string }) {
  const { t } = useTexts();
  // While isCopied holds, the button's label, text and icon all change together, so what is read
  // aloud agrees with what is seen.
  const { share, isCopied } = useShare();
  const background = useBrand()((s) => s.home.section.home_banner_video_bt_bg_color, colors.white);
  // A brand can set the button's background, so the text colour starts from black and is checked
  // against that background instead of being fixed.
  const textColor = legible(colors.black, background, 4.5);

  // The event is logged before sharing starts, so it counts presses, not completed shares. For the
  // code ADA1 the message is the sponsor_rank_code text, a space and ADA1.
  function press() {
    fanalytics.logEvent('sponsor_event', { screen: 'sponsor_view', type: 'share' });
    return share({ title: t('sponsor_rank_share'), message: `${t('sponsor_rank_code')} ${code}` });
  }

  return (
    <View style={styles.code}>
      <Text style={[styles.label, { color }]}>{t('sponsor_rank_code')}</Text>
      <Pressable
        label={isCopied ? t('common_copied') : `${t('common_share')}: ${code}`}
        onPress={press}
        style={[styles.button, { backgroundColor: background }]}
      >
        <Text style={[styles.label, { color: textColor }]}>
          {isCopied ? t('common_copied') : code}
        </Text>
        <Icon name={isCopied ? 'check' : 'send'} size={18} color={textColor} />
      </Pressable>
    </View>
  );
}

/** Invites the member to refer colleagues, and ranks members by referrals. */
export default function ToolboxSponsorship() {
  const { t } = useTexts();
  const brand = useBrand();
  const textColor = useTextColor();
  // Undefined when the launch holds no profile, or a profile without a code.
  const code = useAppSelector((state) => selectLaunch(state).member.profile?.sponsor_code);
  const background = brand((s) => s.sponsor.backgroundColor.rank, colors.tags);
  const color = textColor((s) => s.sponsor.color.sponsor_text, colors.profil, background);
  // The second title part brings its own leading space, as the two runs are joined without one. A
  // missing or empty code leaves out the whole code row, not just its text.
  return (
    <SponsorPage
      kind="sponsor"
      background={background}
      flash={flashes.light}
      title={[
        {
          text: t('sponsor_rank_title_part1'),
          color: textColor((s) => s.sponsor.color.sponsor_titlepart1, colors.challenge, background),
        },
        {
          text: ` ${t('sponsor_rank_title_part2')}`,
          color: textColor((s) => s.sponsor.color.sponsor_titlepart2, colors.black, background),
        },
      ]}
    >
      <HtmlText format="markdown" style={[styles.text, { color }]}>
        {t('sponsor_rank_subtitle')}
      </HtmlText>
      {code ? <SponsorCode code={code} color={color} /> : null}
    </SponsorPage>
  );
}

/**
 * The code row wraps, so on a narrow screen the button drops below its label. The minimum sizes
 * keep the button easy to press even when the code is short.
 */
const styles = StyleSheet.create({
  text: { fontFamily: fonts.gilroy.light, lineHeight: 22, textAlign: 'center' },
  code: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 10,
    justifyContent: 'center',
  },
  label: { fontFamily: fonts.gilroy.bold },
  button: {
    alignItems: 'center',
    borderRadius: 15,
    boxShadow: theme.shadow,
    flexDirection: 'row',
    gap: 10,
    justifyContent: 'center',
    minHeight: TOUCH_TARGET,
    minWidth: 114,
    paddingHorizontal: 16,
  },
});
