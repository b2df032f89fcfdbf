import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fonts } from '@/theme/theme';
import { HtmlText } from './HtmlText';
import { legible } from './legible';
import { Text } from './Text';

type HtmlSectionsProps = {
  sections: readonly { title: string; content: string }[];
  /** Colour of the titles. */
  color?: string | undefined;
  style?: StyleProp<ViewStyle>;
};

/** Texts of the company on a white page: sections with a title and HTML content. */
export function HtmlSections({ sections, color = colors.challenge, style }: HtmlSectionsProps) {
  return (
    <View style={[styles.sections, style]}>
      {sections.map(({ title, content }, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two sections may have the same title
        <View key={at} style={styles.section}>
          {title && (
            <Text
              role="heading"
              aria-level={3}
              style={[styles.title, { color: legible(color, colors.white) }]}
            >
              {title}
            </Text>
          )}
          {content && <HtmlText format="html">{content}</HtmlText>}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 20 },
  section: { gap: 6 },
  title: { fontFamily: fonts.gilroy.bold, fontSize: 16, lineHeight: 21 },
});
