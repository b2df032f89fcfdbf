import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/common/Divider';
import { IconText } from '@/components/common/IconText';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { HomeCard } from '../blocks/HomeCard';
import type { FeedCardProps } from './card';

/** A title and a few words; `link` says what a press does. */
function TextCard({ feed, onPress, onClose, link }: FeedCardProps & { link?: string }) {
  const brand = useBrand();
  const accent = brand((s) => s.home.graphic_1, colors.battle);
  const color = brand((s) => s.home.title_1, colors.challenge);
  return (
    <HomeCard
      namedByContent
      onPress={onPress}
      onClose={onClose}
      about={feed.title}
      closeColor={accent}
    >
      <View style={styles.card}>
        {feed.title && <Title label={feed.title} fontSize={17} textAlign="left" color={color} />}
        <Divider color={accent} />
        {feed.content && <Text style={styles.content}>{feed.content}</Text>}
        {link && (
          <IconText label={link} name="arrow-right" size={16} color={colors.grey} noMargin />
        )}
      </View>
    </HomeCard>
  );
}

export const HomeNewsletterCard = (props: FeedCardProps) => <TextCard {...props} />;

export function HomeReplayQuizzCard(props: FeedCardProps) {
  return <TextCard {...props} link={useTexts().t('home_replay_quiz')} />;
}

export function HomeSuggestLessonCard(props: FeedCardProps) {
  return <TextCard {...props} link={useTexts().t('home_do_lesson')} />;
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 20 },
  content: { fontFamily: fonts.gilroy.light, fontSize: 15, lineHeight: 21 },
});
