/*
 * Draws one tile of the toolbox grid: a picture above a title, on a background that the company
 * may set. The tool's key picks both the colour and the picture, first in the company's settings
 * and otherwise in the theme. The screen's width serves to tell the title how much room it has.
 * The tile knows nothing of where the tool leads and hands each press to its caller.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Card } from '@/components/common/Card';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Title } from '@/components/common/Title';
import { GUTTER, MAX_WIDTH, TILE_GAP } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import type { ShownTool } from './tools';

type ToolboxCardProps = { tool: ShownTool; onPress: () => unknown };

/** The tile of a tool. The last of an odd number fills the whole row. */
export function ToolboxCard({ tool: { key, title }, onPress }: ToolboxCardProps) {
  const { t } = useTexts();
  const brand = useBrand();
  const { width } = useWindowDimensions();
  // The width of a tile that shares its row, from a content width capped at MAX_WIDTH. The title
  // gets this less the padding on both sides, so a half of 160 leaves it 140. A tile alone in its
  // row keeps the same figure, although it is wider.
  const half = (Math.min(width, MAX_WIDTH) - 2 * GUTTER - TILE_GAP) / 2;
  // Needed as a value of its own, because the title's colour is derived from it.
  const background = brand((s) => s.toolbox.backgroundColor[key], colors.toolbox[key]);
  return (
    <Card
      waits
      label={t(title)}
      onPress={() => void onPress()}
      backgroundColor={background}
      style={styles.tile}
    >
      <Image
        source={brand((s) => s.toolbox.images[key], pictures.toolbox[key])}
        contentFit="contain"
        style={styles.picture}
      />
      <Title
        level={0}
        fontSize={14}
        room={half - 2 * PADDING}
        color={legible(colors.white, background, 4.5)}
        label={t(title)}
        style={styles.title}
      />
    </Card>
  );
}

const PADDING = 10;

/**
 * Two bases of 40% fit in a row and a third does not; flexGrow then shares out the rest.
 */
const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    flexBasis: '40%',
    flexGrow: 1,
    gap: 12,
    justifyContent: 'center',
    minHeight: 158,
    padding: PADDING,
    width: 'auto',
  },
  picture: { height: 70, width: 70 },
  title: { maxWidth: '100%' },
});
