/*
 * Draws a centred picture, title and description that tell the visitor the named profile can't be
 * viewed. The name goes into both translated texts, and the page has no state or buttons of its
 * own.
 */
import { StyleSheet, View } from 'react-native';
import { useBackground } from '@/components/common/background';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';

/** Shown instead of a profile that isn't public. */
export function ProfileUnauthorized({ name }: { name: string }) {
  const { t } = useTexts();
  // Title and description share this one colour, worked out from white and the background the page
  // stands on, so the two can't drift apart when the background changes.
  const color = legible(colors.white, useBackground(), 4.5);
  return (
    <View style={styles.page}>
      <Image source={pictures.unauthorized} contentFit="contain" style={styles.picture} />
      <Title
        level={1}
        fontSize={24}
        color={color}
        label={t('profile_unauthorized_title', { name })}
        style={styles.words}
      />
      <Text style={[styles.words, styles.text, { color }]}>
        {t('profile_unauthorized_description', { name })}
      </Text>
    </View>
  );
}

/**
 * The page needs `flex: 1` to take the free height: without it there would be nothing to centre in
 * vertically.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', flex: 1, gap: 20, justifyContent: 'center', padding: 30 },
  picture: { height: 130, width: 130 },
  // A long word breaks instead of running off the screen.
  words: { maxWidth: '100%' },
  text: { lineHeight: 22, textAlign: 'center' },
});
