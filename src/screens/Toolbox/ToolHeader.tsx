import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { column, TITLE_MARGIN } from '@/components/layout/measures';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import type { ShownTool } from './home/tools';

/** The colour of the toolbox's titles and labels, on white. */
export function useToolColor(): string {
  const color = useBrand()((s) => s.toolbox.color.general, colors.challenge);
  return legible(color, colors.white);
}

type ToolHeaderProps = {
  /** The header shows the picture of this tool's tile. */
  tool: ShownTool['key'];
  title: string;
  text?: string | undefined;
};

/** Picture, title and text at the top of a tool's page. */
export function ToolHeader({ tool, title, text }: ToolHeaderProps) {
  const brand = useBrand();
  return (
    <View style={styles.head}>
      <Image
        source={brand((s) => s.toolbox.images[tool], pictures.toolbox[tool])}
        contentFit="contain"
        style={styles.picture}
      />
      <Title level={1} label={title} style={styles.title} />
      {text ? <Text style={styles.text}>{text}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    ...column,
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: TITLE_MARGIN,
    paddingBottom: 8,
    paddingTop: 14,
  },
  picture: { height: 56, width: 56 },
  title: { maxWidth: '100%' },
  text: { lineHeight: 22, marginHorizontal: -30, textAlign: 'center' },
});
