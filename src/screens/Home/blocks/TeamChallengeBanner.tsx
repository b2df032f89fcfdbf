import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HtmlText } from '@/components/common/HtmlText';
import { Icon } from '@/components/common/Icon';
import { Pressable } from '@/components/common/Pressable';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useDates } from '@/localization/useDates';
import { useTexts } from '@/localization/useTexts';
import type { RawTeamChallenge } from '@/records/teamChallenge';
import { colors, fonts } from '@/theme/theme';
import { escapeMarkdown } from '@/utils/text';
import { BannerPicture } from './BannerPicture';

type TeamChallengeBannerProps = {
  challenge: RawTeamChallenge;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A colleague's challenge for the team: what it is about, how long it runs and who set it. */
export function TeamChallengeBanner({ challenge, onPress, style }: TeamChallengeBannerProps) {
  const { t } = useTexts();
  const dateText = useDates();
  const { title, description, picture, create_member } = challenge;
  const start = dateText(challenge.start_date, 'day');
  const end = dateText(challenge.end_date, 'day');
  const firstname = escapeMarkdown(create_member?.firstname ?? '');
  const lastname = escapeMarkdown(create_member?.lastname ?? '');
  const author = ` ${firstname} ${lastname}`;
  return (
    <Pressable namedByContent onPress={onPress} style={[styles.card, style]}>
      <BannerPicture source={picture} title="" style={StyleSheet.absoluteFill} />
      <View style={styles.words}>
        <Title label={title} fontSize={20} color={colors.white} numberOfLines={3} />
        <Text numberOfLines={3} style={styles.description}>
          {description}
        </Text>
      </View>
      <View style={styles.strip}>
        {start && end ? (
          <View style={styles.fact}>
            <Icon name="calendar" size={15} />
            <Text numberOfLines={2} fit={false} style={styles.small}>
              {`${start} –\n${end}`}
            </Text>
          </View>
        ) : null}
        <View style={styles.fact}>
          <Icon name="user" size={15} />
          <HtmlText format="markdown" style={styles.small}>
            {t('teamchallenge_banner_author', { author, firstname, lastname })}
          </HtmlText>
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 20, overflow: 'hidden' },
  words: {
    alignItems: 'center',
    backgroundColor: shades.veil,
    flex: 1,
    gap: 8,
    justifyContent: 'center',
    padding: 20,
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
    gap: 8,
    justifyContent: 'space-between',
    minHeight: 40,
    paddingHorizontal: 12,
  },
  fact: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: 4 },
  small: { flexShrink: 1, fontSize: 12, lineHeight: 15 },
});
