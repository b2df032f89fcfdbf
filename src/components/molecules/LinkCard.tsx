import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Pressable } from '@/components/common/Pressable';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';

type LinkCardProps = {
  label: string;
  link: string;
  /** The score, out of 10. */
  withScore?: string | number | null;
  onPress?: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
};

/** A card with a title, a link text and, if given, a score. */
export function LinkCard({ label, link, withScore, onPress, style }: LinkCardProps) {
  const hasScore = withScore !== undefined && withScore !== null;
  return (
    <Pressable role="link" namedByContent onPress={onPress} style={[styles.card, style]}>
      <View style={styles.words}>
        <Text style={styles.title}>{label}</Text>
        <View style={styles.link}>
          <Text style={styles.linkText}>{link}</Text>
          <Icon name="arrow-right" size={18} color={colors.grey} />
        </View>
      </View>
      {hasScore && <Text style={styles.score}>{`${withScore}/10`}</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: colors.tags,
    borderRadius: 15,
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 25,
  },
  words: { flex: 1, gap: 5 },
  title: { color: colors.black, fontFamily: fonts.gilroy.bold, fontSize: 18, lineHeight: 22 },
  link: { alignItems: 'center', flexDirection: 'row', gap: 5 },
  linkText: {
    color: colors.grey,
    flexShrink: 1,
    fontFamily: fonts.gilroy.bold,
    fontSize: 14,
    lineHeight: 17,
  },
  score: {
    backgroundColor: shades.chip,
    borderRadius: 15,
    color: colors.black,
    fontFamily: fonts.gilroy.bold,
    fontStyle: 'italic',
    lineHeight: 16,
    paddingHorizontal: 12,
    paddingVertical: 10,
  },
});
