import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { SectionHeader } from '@/components/molecules/SectionHeader';
import { TileRow } from '@/components/molecules/TileRow';
import { useTexts } from '@/localization/useTexts';
import type { RawBanner } from '@/records/banner';
import { list } from '@/records/values';
import type { Block } from './blocks';
import { NEWS_SHAPE, NewsCard } from './NewsCard';

type HomeBannerProps = {
  block: Block<'banners'>;
  onPressBanner: (banner: RawBanner) => void;
  onPressAll: () => void;
};

/** The company's news, as cards side by side. */
export function HomeBanner({ block, onPressBanner, onPressAll }: HomeBannerProps) {
  const { t } = useTexts();
  const window = useWindowDimensions();
  const banners = list<RawBanner>(block.data);
  const [only, ...others] = banners;
  const feed = Math.min(window.width, MAX_WIDTH);
  // If there are several, a part of the next card shows.
  const width = others.length ? feed * 0.75 : feed - 2 * GUTTER;
  const height = Math.round(width * NEWS_SHAPE);

  const card = (banner: RawBanner) => (
    <NewsCard banner={banner} size={{ height, width }} onPress={() => onPressBanner(banner)} />
  );

  return (
    <>
      <SectionHeader
        title={block.title || t('home_section_banner')}
        link={others.length ? t('home_section_bt_seeall') : undefined}
        onPressLink={onPressAll}
      />
      {only && !others.length && <View style={styles.alone}>{card(only)}</View>}
      {others.length > 0 && (
        <TileRow
          data={banners}
          keyOf={(banner) => banner.idhome_banner}
          width={width}
          height={height}
          renderTile={card}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  alone: { alignItems: 'center' },
});
