import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { IconLink } from '@/components/common/IconLink';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Bone, Pulse } from '@/components/common/Pulse';
import { Text } from '@/components/common/Text';
import { GUTTER } from '@/components/layout/measures';
import { TileRow } from '@/components/molecules/TileRow';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import type { RawRankingItem } from '@/records/ranking';
import { fanalytics } from '@/services/analytics';
import type { ContestKind } from '@/state/ranking/ranking';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

const { ARCHIVED, ARCHIVED_DETAIL } = ROUTES.APP.RANKING;

/** Aspect ratio of the posters. */
const SHAPE = 804 / 600;

type RunningRankingsProps = {
  type: ContestKind;
  /** The running rankings; empty while they load. */
  rankings: readonly RawRankingItem[];
};

/** Posters of the running rankings, and a link to all of them. */
export function RunningRankings({ type, rankings }: RunningRankingsProps) {
  const { t } = useTexts();
  const { height: screen } = useWindowDimensions();
  const color = useBrand()((s) => s.ranking.classement_archive_current_bg_color, colors.challenge);
  // Lower on small phones, to leave room for the first rows.
  const height = Math.min(200, Math.max(76, Math.round((screen - 400) / 3)));
  const width = Math.round(height * SHAPE);

  function open(detailItem: RawRankingItem) {
    fanalytics.logEvent('banner_achievement_event', {
      screen: 'ranking_view',
      type: 'ranking_achievement',
      id_achievement: String(detailItem.idachievement),
    });
    go(ARCHIVED_DETAIL, { detailItem, type });
  }

  const poster = (item: RawRankingItem) => (
    <Card
      key={item.idachievement}
      label={item.title}
      onPress={() => open(item)}
      style={styles.tile}
    >
      <Image
        source={item.picture_banner}
        contentFit="cover"
        fallback={<Text style={styles.title}>{item.title}</Text>}
        style={styles.picture}
      />
    </Card>
  );

  return (
    <View style={styles.section}>
      <IconLink
        label={t('ranking_banner_btseeall')}
        iconName="arrow-right"
        color={legible(color, colors.white)}
        onPress={() => go(ARCHIVED, { type })}
        linkStyle={styles.all}
        textStyle={styles.allText}
      />
      {rankings.length === 0 && (
        <Pulse style={styles.early}>
          <Bone height={height} />
        </Pulse>
      )}
      {rankings.length === 1 && (
        <View style={[styles.single, { height, width }]}>{rankings.map(poster)}</View>
      )}
      {rankings.length > 1 && (
        <TileRow
          data={rankings}
          keyOf={({ idachievement }) => idachievement}
          width={width}
          height={height}
          renderTile={poster}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  // Keeps the link on top of the row of posters, which overlaps it.
  all: { alignSelf: 'flex-end', marginHorizontal: GUTTER, zIndex: 1 },
  allText: { fontSize: 14 },
  early: { marginHorizontal: GUTTER },
  single: { alignSelf: 'center' },
  tile: { flex: 1 },
  picture: { borderRadius: 15, flex: 1, overflow: 'hidden' },
  title: { padding: 12 },
});
