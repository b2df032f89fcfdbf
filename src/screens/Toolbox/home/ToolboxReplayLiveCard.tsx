import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** Says that the company's live sessions can be seen again. */
export function ToolboxReplayLiveCard() {
  const { t } = useTexts();
  const brand = useBrand();
  const ground = brand((s) => s.toolbox.backgroundColor.live, colors.live);
  const text = { color: legible(colors.white, ground, 3), level: 0, textAlign: 'left' } as const;
  return (
    <Card horizontal backgroundColor={ground} style={styles.card}>
      <Image
        source={brand((s) => s.toolbox.images.live, pictures.toolbox.live)}
        contentFit="contain"
        style={styles.picture}
      />
      <View style={styles.words}>
        <Title {...text} fontSize={25} label={t('toolbox_live_session_title')} />
        <Title {...text} fontSize={25} label={t('toolbox_live_session_description')} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 16, padding: 20 },
  picture: { height: 96, width: 96 },
  words: { flex: 1 },
});
