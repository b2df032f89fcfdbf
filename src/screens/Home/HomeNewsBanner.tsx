import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TwoColorsTitle } from '@/components/common/TwoColorsTitle';
import { useTextColor } from '@/components/common/useTextColor';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER, MAX_WIDTH, TITLE_MARGIN } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useOpen } from '@/navigation/open/useOpen';
import { useParams } from '@/navigation/useParams';
import { list } from '@/records/values';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { getFirstWord, getLastWord } from '@/utils/text';
import { NEWS_SHAPE, NewsCard } from './blocks/NewsCard';
import { toNews } from './toBanner';

/** Splits the title for two colours: a company's before its last word, ours after the first. */
function useTitle(title: string | null): [string, string] {
  const { t } = useTexts();
  if (!title) {
    const { firstWord, end } = getFirstWord(t('banner_view_title'));
    return [firstWord, end];
  }
  const { title: start, lastWord } = getLastWord(title);
  return [start && `${start} `, lastWord];
}

/** All news of one block of Home, one below the other. */
export default function HomeNewsBanner() {
  const { selection } = useParams(ROUTES.APP.HOME.NEWS_BANNER);
  const brand = useBrand();
  const open = useOpen('actuality_view');
  const window = useWindowDimensions();
  const [first, second] = useTitle(selection.title);
  const background = brand((s) => s.home.actuality.bg_color, colors.white);
  const textColor = useTextColor();
  const width = Math.min(window.width, MAX_WIDTH) - 2 * GUTTER;
  const size = { height: Math.round(width * NEWS_SHAPE), width };
  return (
    <AppLayout
      backgroundColor={background}
      backgroundImage={
        brand((s) => s.battle.backgroundColor.general, null) ? flashes.light : flashes.dark
      }
      onClose={() => back()}
      closeColor={brand((s) => s.home.actuality.close_color, colors.white)}
      list={{
        data: list(selection.data),
        keyExtractor: ({ idhome_banner }) => String(idhome_banner),
        renderItem: ({ item }) => (
          <View style={styles.card}>
            <NewsCard banner={item} size={size} onPress={() => open(toNews, item)} />
          </View>
        ),
        initialNumToRender: 3,
      }}
    >
      <TwoColorsTitle
        firstConfig={{
          text: first,
          style: {
            color: textColor((s) => s.home.actuality.part1_txt_color, colors.challenge, background),
          },
        }}
        secondConfig={{
          text: second,
          style: {
            color: textColor((s) => s.home.actuality.part2_txt_color, colors.profil, background),
          },
        }}
        style={styles.title}
      />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  title: {
    marginHorizontal: TITLE_MARGIN,
    marginVertical: 20,
    minHeight: 26,
    textAlign: 'center',
  },
  card: { alignItems: 'center', paddingBottom: 20 },
});
