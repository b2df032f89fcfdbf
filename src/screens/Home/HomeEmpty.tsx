import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';

type HomeEmptyProps = {
  /** The colour of the page. */
  ground: string;
  /** Given when the feed could not be loaded. */
  onRetry?: (() => void) | undefined;
};

/** In the place of the blocks, when there are none. */
export function HomeEmpty({ ground, onRetry }: HomeEmptyProps) {
  const { t } = useTexts();
  const [title, text] = onRetry
    ? ['', t('common_error')]
    : [t('home_welcome'), t('onboarding_bubbles_home_description')];
  return (
    <View style={styles.page}>
      <Image
        source={onRetry ? pictures.coffee : pictures.wheel_lesson}
        contentFit="contain"
        style={styles.picture}
      />
      {title ? <Title label={title} color={legible(colors.black, ground)} /> : null}
      <Text style={[styles.text, { color: legible(colors.profil, ground) }]}>{text}</Text>
      {onRetry && <Button label={t('common_retry')} onPress={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 16, padding: 40, paddingTop: 80 },
  picture: { height: 120, width: 120 },
  text: { lineHeight: 23, textAlign: 'center' },
});
