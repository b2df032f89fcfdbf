import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Bone, Pulse } from '@/components/common/Pulse';
import { GUTTER, SECTION_GAP, TILE_GAP } from '@/components/layout/measures';
import { LESSON_TILE } from './blocks/lessonTile';
import { topHeight } from './carousel/topHeight';
import { HomeHeader } from './HomeHeader';

function Section() {
  return (
    <View style={styles.section}>
      <Bone width="45%" height={20} />
      <View style={styles.tiles}>
        {[1, 2, 3, 4].map((tile) => (
          <View key={tile} style={styles.tile}>
            <Bone height={LESSON_TILE.width} style={styles.picture} />
            <Bone width="85%" height={13} />
            <Bone width="50%" height={11} />
          </View>
        ))}
      </View>
    </View>
  );
}

/** Placeholder for the feed while it loads. */
export function HomeSkeletons() {
  const height = topHeight(useWindowDimensions());
  return (
    <>
      <Pulse style={styles.feed}>
        <Bone height={height} style={styles.top} />
        <Section />
        <Section />
      </Pulse>
      <HomeHeader isOnCarousel />
    </>
  );
}

const styles = StyleSheet.create({
  feed: { gap: SECTION_GAP, overflow: 'hidden' },
  top: { borderRadius: 0 },
  section: { gap: 16, paddingLeft: GUTTER },
  tiles: { flexDirection: 'row', gap: TILE_GAP },
  tile: { gap: 8, ...LESSON_TILE },
  picture: { borderRadius: 15 },
});
