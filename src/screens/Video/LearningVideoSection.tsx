import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/common/HtmlText';
import { legible } from '@/components/common/legible';
import { Pressable, TOUCH_TARGET } from '@/components/common/Pressable';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import type { VideoChapter } from '@/records/video';
import { colors, fonts, theme } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type LearningVideoSectionProps = {
  section: VideoChapter;
  timeCode: string;
  onChapter: () => void;
  isLast: boolean;
};

/** A chapter of a video. A press on its title jumps there. */
export function LearningVideoSection(props: LearningVideoSectionProps) {
  const { section, timeCode, onChapter, isLast } = props;
  const backgroundColor = useBrand()((s) => s.general.buttons.timecode, colors.live);
  const color = legible(colors.white, backgroundColor, 4.5);
  return (
    <View style={[styles.section, !isLast && styles.ruled]}>
      <Pressable namedByContent onPress={onChapter} style={styles.head}>
        <Text style={[styles.chip, { backgroundColor, color }]}>{timeCode}</Text>
        <Text style={styles.title}>{section.title}</Text>
      </Pressable>
      {section.content ? (
        <HtmlText format="html" style={styles.content}>
          {section.content}
        </HtmlText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10, paddingVertical: 16 },
  ruled: { borderBottomColor: shades.tint, borderBottomWidth: 1 },
  head: { alignItems: 'center', flexDirection: 'row', gap: 15, minHeight: TOUCH_TARGET },
  chip: {
    borderRadius: 15,
    flexShrink: 0,
    boxShadow: theme.shadow,
    fontFamily: fonts.gilroy.bold,
    fontSize: 14,
    fontVariant: ['tabular-nums'],
    paddingHorizontal: 15,
    paddingVertical: 10,
  },
  // Lets the title be narrower than its longest word, which then breaks.
  title: { flex: 1, fontFamily: fonts.gilroy.bold, minWidth: 0 },
  content: { fontFamily: fonts.gilroy.light, fontSize: 14 },
});
