import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Divider } from '@/components/common/Divider';
import { Icon } from '@/components/common/Icon';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import type { FeedData } from '@/records/feed';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { HomeCard } from './HomeCard';

type HomeLikeSurveyCardProps = {
  survey: FeedData['like_survey'][number];
  onPress: () => void;
  onClose: (() => void) | undefined;
};

/** Asks what the member thinks of a product. */
export function HomeLikeSurveyCard({ survey, onPress, onClose }: HomeLikeSurveyCardProps) {
  const brand = useBrand();
  // Keep the text from wrapping again while the card shrinks away.
  const minWidth = Math.min(useWindowDimensions().width, MAX_WIDTH) / 2 - GUTTER / 2 - 2 * SIDE;
  const accent = brand((s) => s.home.graphic_1, colors.battle);
  const color = brand((s) => s.home.title_1, colors.challenge);
  return (
    <HomeCard
      namedByContent
      waits
      onPress={onPress}
      onClose={onClose}
      about={survey.title}
      closeColor={accent}
      height={150}
      style={[styles.frame, { minWidth }]}
    >
      <View style={styles.card}>
        {survey.title ? (
          <Title
            label={survey.title}
            fontSize={17}
            room={minWidth - 2 * PADDING}
            textAlign="left"
            color={color}
          />
        ) : null}
        <View style={styles.line}>
          <Divider color={accent} />
          <Icon name="arrow-right" size={20} color={color} />
        </View>
        {survey.content ? <Text style={styles.content}>{survey.content}</Text> : null}
      </View>
    </HomeCard>
  );
}

/** Margin on each side of the card. */
const SIDE = 10;
const PADDING = 20;

const styles = StyleSheet.create({
  frame: { flexGrow: 1, marginHorizontal: SIDE },
  card: { gap: 12, padding: PADDING },
  line: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  content: { fontFamily: fonts.gilroy.light, fontSize: 15, lineHeight: 21 },
});
