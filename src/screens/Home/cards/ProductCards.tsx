import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/common/Divider';
import { IconText } from '@/components/common/IconText';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Tag } from '@/components/common/Tag';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { TwoColorsTitle } from '@/components/common/TwoColorsTitle';
import { TileRow } from '@/components/molecules/TileRow';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { getLastWord } from '@/utils/text';
import { HomeCard } from '../blocks/HomeCard';
import type { FeedCardProps } from './card';

interface ShownProduct {
  id: number;
  name: string;
  illustration: string | number;
  brand?: { name: string };
}

type BestProductsProps = FeedCardProps & { products: readonly ShownProduct[]; link?: string };

export function HomeBestProductsCard({ feed, products, link, ...card }: BestProductsProps) {
  const { t } = useTexts();
  const brand = useBrand();
  const accent = brand((s) => s.home.graphic_2, colors.challenge);
  const { title, lastWord } = getLastWord(feed.title);
  return (
    <HomeCard {...card} namedByContent about={feed.title} closeColor={accent} height={270}>
      <View style={styles.words}>
        <TwoColorsTitle
          level={2}
          firstConfig={{
            text: title && `${title} `,
            style: {
              color: legible(
                brand((s) => s.home.title_2, colors.profil),
                colors.white,
              ),
            },
          }}
          secondConfig={{
            text: lastWord,
            style: {
              color: legible(
                brand((s) => s.home.title_1, colors.challenge),
                colors.white,
              ),
            },
          }}
        />
        <Divider color={accent} />
        {feed.content && <Text>{feed.content}</Text>}
      </View>
      <TileRow
        data={products}
        keyOf={({ id }) => id}
        width={115}
        height={115}
        renderTile={({ illustration }) => <Image source={illustration} style={styles.tile} />}
      />
      <View style={styles.words}>
        <IconText
          label={link || t('home_selection_link')}
          name="arrow-right"
          size={16}
          color={colors.grey}
          noMargin
        />
      </View>
    </HomeCard>
  );
}

export function HomeNewsCard({
  product,
  ...card
}: Omit<FeedCardProps, 'feed'> & { product: ShownProduct }) {
  const { t } = useTexts();
  const brand = useBrand();
  return (
    <HomeCard
      {...card}
      namedByContent
      about={product.name}
      backgroundColor={brand((s) => s.home.news.backgroundColor, colors.white)}
      closeColor={brand((s) => s.home.graphic_2, colors.challenge)}
      height={442}
    >
      <Image source={product.illustration} contentFit="cover" style={styles.picture} />
      <Tag
        label={t('home_news_tag')}
        color={colors.black}
        backgroundColor={brand((s) => s.home.news.tag, colors.defi)}
        tagStyle={styles.tag}
      />
      <View style={styles.words}>
        <Title
          label={product.name}
          textAlign="left"
          color={brand((s) => s.home.title_1, colors.challenge)}
        />
        {product.brand && <Text>{product.brand.name}</Text>}
        <IconText
          label={t('home_news_link')}
          name="arrow-right"
          size={16}
          color={colors.grey}
          noMargin
        />
      </View>
    </HomeCard>
  );
}

const styles = StyleSheet.create({
  words: { gap: 12, padding: 20 },
  tile: { borderRadius: 15, height: 115, width: 115 },
  picture: { borderTopLeftRadius: 15, borderTopRightRadius: 15, height: 350 },
  tag: { left: 10, position: 'absolute', top: -10 },
});
