import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { Confetti } from '@/components/Celebration/Confetti';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTextColor } from '@/components/common/useTextColor';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER } from '@/components/layout/measures';
import { PageSheet } from '@/components/layout/PageSheet';
import { useIsSmall } from '@/components/layout/useIsSmall';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useReducedMotion } from '@/utils/useReducedMotion';

/** Confirms the new challenge, and reminds the manager to reward the team. */
export default function ToolboxChallengeValidate() {
  const { t } = useTexts();
  const brand = useBrand();
  const look = useBattleLook();
  const isStill = useReducedMotion();
  const { height, width } = useWindowDimensions();
  const side = useIsSmall() ? 110 : Math.min(226, height * 0.25);
  const picture = brand((s) => s.toolbox.images.challengeequipe_allisgood_img, pictures.trophy);
  const badge = brand((s) => s.home.challenge_team.teamchallenge_reminderbg, colors.defi);
  const reminder = useTextColor()(
    (s) => s.home.challenge_team.teamchallenge_remindertxt,
    colors.profil,
    badge,
  );
  const confetti = <Confetti top={side} delay={0} isStill={isStill} />;
  return (
    <AppLayout
      {...look.page}
      bottomColor={colors.white}
      semiButtonConfig={{
        label: t('teamchallenge_step6_button'),
        action: () => go(ROUTES.APP.TOOLBOX.CHALLENGE_MANAGER.MANAGER),
      }}
    >
      {/* With reduced motion the confetti stays: draw it behind the text. */}
      {isStill && confetti}
      <View style={styles.header}>
        <Image source={picture} contentFit="contain" style={{ height: side, width: side }} />
        <Title
          level={1}
          label={t('teamchallenge_step6_title')}
          fontSize={35}
          color={legible(colors.white, look.background, 4.5)}
          style={styles.title}
        />
        <Text style={[styles.text, { color: look.title }]}>
          {t('teamchallenge_step6_description')}
        </Text>
      </View>
      <PageSheet style={styles.sheet}>
        <Title
          label={t('teamchallenge_step6_rappeltitle')}
          color={reminder}
          style={[styles.badge, { backgroundColor: badge, minWidth: width * 0.4 }]}
        />
        <Text style={styles.note}>{t('teamchallenge_step6_rappeltext')}</Text>
      </PageSheet>
      {!isStill && confetti}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    gap: 12,
    paddingBottom: 44,
    paddingHorizontal: GUTTER,
    paddingTop: 20,
  },
  title: { width: '100%' },
  text: { lineHeight: 22, maxWidth: 360, textAlign: 'center' },
  sheet: { alignItems: 'center', gap: 16, paddingBottom: 24, paddingHorizontal: GUTTER },
  // Overlaps the top edge of the sheet.
  badge: {
    borderRadius: 15,
    marginTop: -25,
    overflow: 'hidden',
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  note: { fontSize: 17, lineHeight: 24, textAlign: 'center' },
});
