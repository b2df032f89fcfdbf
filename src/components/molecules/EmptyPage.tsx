import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useGround } from '@/components/layout/ground';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';

type EmptyPageProps = {
  title?: string | undefined;
  /** Why there is nothing. */
  text: string;
  picture?: number | string;
  /** Offered where another try may help. */
  onRetry?: (() => void) | undefined;
};

/** In the place of a list without rows. */
export function EmptyPage({ title, text, picture = pictures.coffee, onRetry }: EmptyPageProps) {
  const { t } = useTexts();
  const ground = useGround();
  return (
    <View style={styles.page}>
      <Image source={picture} contentFit="contain" style={styles.picture} />
      {title && <Title label={title} color={legible(colors.black, ground)} />}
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
