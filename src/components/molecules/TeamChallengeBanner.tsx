import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HtmlText } from '@/components/common/HtmlText';
import { Icon } from '@/components/common/Icon';
import { PressableFrame } from '@/components/common/PressableFrame';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { fullName } from '@/records/member';
import type { RawTeamChallenge } from '@/records/teamChallenge';
import { colors, fonts } from '@/theme/theme';
import { escapeMarkdown } from '@/utils/text';
import { BannerPicture } from './BannerPicture';
import { ChallengeDates } from './ChallengeDates';

type TeamChallengeBannerProps = {
  challenge: Omit<RawTeamChallenge, 'idachievement'>;
  /** Undefined in a preview. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A colleague's challenge for the team: what it is about, how long it runs and who set it. */
export function TeamChallengeBanner({ challenge, onPress, style }: TeamChallengeBannerProps) {
  const { t } = useTexts();
  const { title, description, picture, create_member } = challenge;
  const firstname = escapeMarkdown(create_member?.firstname ?? '');
  const lastname = escapeMarkdown(create_member?.lastname ?? '');
  const author = ` ${firstname} ${lastname}`;
  return (
    <PressableFrame namedByContent onPress={onPress} style={[styles.card, style]}>
      <BannerPicture source={picture} title="" style={StyleSheet.absoluteFill} />
      <View style={styles.words}>
        <Text role="heading" aria-level={3} numberOfLines={3} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={3} style={styles.description}>
          {description}
        </Text>
      </View>
      <View style={styles.strip}>
        <View style={styles.facts}>
          <ChallengeDates challenge={challenge} style={styles.dates} />
          {fullName({ ...create_member }) !== '' && (
            <View style={styles.fact}>
              <Icon name="user" size={15} />
              <HtmlText format="markdown" style={styles.small}>
                {t('teamchallenge_banner_author', { author, firstname, lastname })}
              </HtmlText>
            </View>
          )}
        </View>
        {onPress && <Icon name="arrow-right" size={18} />}
      </View>
    </PressableFrame>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 20, overflow: 'hidden' },
  // Darkens the picture only behind the texts.
  words: {
    alignItems: 'center',
    backgroundColor: shades.veil,
    gap: 4,
    marginTop: 'auto',
    padding: 12,
  },
  title: {
    color: colors.white,
    fontFamily: fonts.montserrat,
    fontSize: 20,
    lineHeight: 24,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  description: {
    color: colors.white,
    fontFamily: fonts.gilroy.light,
    lineHeight: 20,
    textAlign: 'center',
  },
  strip: {
    alignItems: 'center',
    backgroundColor: colors.white,
    flexDirection: 'row',
    gap: 10,
    minHeight: 40,
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  facts: {
    columnGap: 10,
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 4,
  },
  dates: { maxWidth: '100%', minHeight: 0 },
  fact: { alignItems: 'center', flexDirection: 'row', gap: 6, maxWidth: '100%' },
  small: { flexShrink: 1, fontSize: 12, lineHeight: 15 },
});
