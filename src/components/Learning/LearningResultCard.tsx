/*
 * Sets the title as a wrapping tag near the upper edge of a white card, with the description in
 * grey below it.
 */
import { StyleSheet } from 'react-native';
import { Card } from '@/components/common/Card';
import { Tag } from '@/components/common/Tag';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';

type LearningResultCardProps = { result: { title: string; desc: string } };

/** A text under its title. No screen shows one yet. */
export function LearningResultCard({ result }: LearningResultCardProps) {
  return (
    <Card backgroundColor={colors.white} padding={20}>
      <Tag
        label={result.title}
        color={colors.black}
        backgroundColor={colors.defi}
        wraps
        tagStyle={styles.title}
      />
      <Text style={styles.text}>{result.desc}</Text>
    </Card>
  );
}

/**
 * The margin of -40 is larger than the padding of 20 given to the card, so it pulls the tag up
 * past that padding. `flex-start` keeps the tag from stretching across the card.
 */
const styles = StyleSheet.create({
  title: { alignSelf: 'flex-start', marginTop: -40 },
  text: { color: colors.grey, fontFamily: fonts.gilroy.bold, fontSize: 18, marginTop: 20 },
});
