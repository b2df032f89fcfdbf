/*
 * Draws a wide card with a picture on the left and two texts on the right, the second on a new
 * line of the same title. Colour and picture come from the company's settings, with the theme as
 * fallback. The card takes no press handler, so it only informs.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Card } from '@/components/common/Card';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Title } from '@/components/common/Title';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** Says that the company's live sessions can be seen again. */
export function ToolboxReplayLiveCard() {
  const { t } = useTexts();
  const brand = useBrand();
  const background = brand((s) => s.toolbox.backgroundColor.live, colors.live);
  const { width } = useWindowDimensions();
  // What is left for the words once everything beside them is taken off. Apart from the gutters
  // that is 2 * 20 + 96 + 16 = 152.
  const room = Math.min(width, MAX_WIDTH) - 2 * GUTTER - 2 * PADDING - PICTURE - GAP;
  return (
    <Card horizontal backgroundColor={background} style={styles.card}>
      <Image
        source={brand((s) => s.toolbox.images.live, pictures.toolbox.live)}
        contentFit="contain"
        style={styles.picture}
      />
      <Title
        level={0}
        fontSize={25}
        room={room}
        color={legible(colors.white, background, 3)}
        textAlign="left"
        label={`${t('toolbox_live_session_title')}\n${t('toolbox_live_session_description')}`}
        style={styles.words}
      />
    </Card>
  );
}

/**
 * These three sizes feed both the styles and the calculation of the room, so a change here keeps
 * the two in step.
 */
const PADDING = 20;
const PICTURE = 96;
const GAP = 16;

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: GAP, padding: PADDING },
  picture: { height: PICTURE, width: PICTURE },
  words: { flex: 1 },
});
