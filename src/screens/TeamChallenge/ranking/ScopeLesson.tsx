/*
 * Shows a lesson as a horizontal card with its picture, title and, if known, its brand. The
 * background tells whether the work is done, and the text colour is adapted to it so that both
 * lines stay readable.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';

type ScopeLessonProps = {
  title: string;
  brand: string | undefined;
  picture: string | null;
  background: string | undefined;
  /** The card shows a spinner until the returned promise settles. */
  onPress: () => unknown;
};

/** A lesson that the challenge asks for. */
export function ScopeLesson({ title, brand, picture, ...props }: ScopeLessonProps) {
  // The default applies to undefined, which is what ScopeBlock passes while the lessons aren't all
  // complete, so such cards are white.
  const { background = colors.white, onPress } = props;
  const color = legible(colors.profil, background, 4.5);
  // The handler goes to the card as it is. It must return its promise, or the card can't know how
  // long to show the spinner.
  return (
    <Card namedByContent waits horizontal onPress={onPress} backgroundColor={background}>
      <Image source={picture} style={styles.picture} />
      <View style={styles.words}>
        <Text style={[styles.title, { color }]}>{title}</Text>
        {brand && <Text style={[styles.brand, { color }]}>{brand}</Text>}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  picture: {
    backgroundColor: shades.chip,
    borderBottomLeftRadius: 15,
    borderTopLeftRadius: 15,
    height: 84,
    width: 84,
  },
  words: { flex: 1, gap: 2, justifyContent: 'center', padding: 12 },
  title: { fontFamily: fonts.gilroy.bold, lineHeight: 20 },
  brand: { fontSize: 14, lineHeight: 18 },
});
