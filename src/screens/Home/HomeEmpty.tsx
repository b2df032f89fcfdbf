import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useGround } from '@/components/layout/ground';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';

type HomeEmptyProps = {
  /** Why the feed could not be loaded; without it, there is nothing in it. */
  problem: TextKey | undefined;
  onRetry: () => void;
};

/** In the place of the blocks, when there are none. */
export function HomeEmpty({ problem, onRetry }: HomeEmptyProps) {
  const { t } = useTexts();
  const ground = useGround();
  const [title, text] = problem
    ? ['', t(problem)]
    : [t('home_welcome'), t('onboarding_bubbles_home_description')];
  return (
    <View style={styles.page}>
      <Image
        source={problem ? pictures.coffee : pictures.wheel_lesson}
        contentFit="contain"
        style={styles.picture}
      />
      {title ? <Title label={title} color={legible(colors.black, ground)} /> : null}
      <Text style={[styles.text, { color: legible(colors.profil, ground) }]}>{text}</Text>
      {problem && <Button label={t('common_retry')} onPress={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 16, padding: 40, paddingTop: 80 },
  picture: { height: 120, width: 120 },
  text: { lineHeight: 23, textAlign: 'center' },
});
