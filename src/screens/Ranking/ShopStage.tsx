import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackgroundContext } from '@/components/common/background';
import { Image } from '@/components/common/Image';
import { GUTTER } from '@/components/layout/measures';
import { isShop } from '@/records/pos';
import type { RankedMember, RankingEntry } from '@/records/ranking';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { RankingPodium } from './RankingPodium';

const isMember = (entry: RankingEntry): entry is RankedMember => !isShop(entry);

type ShopStageProps = { best: readonly RankingEntry[]; children: ReactNode };

/** The best of the member's own shop, above the panel with the others. */
export function ShopStage({ best, children }: ShopStageProps) {
  const background = useBrand()((s) => s.ranking.backgroundColor, colors.challenge);
  return (
    <View style={[styles.stage, { backgroundColor: background }]}>
      <Image
        source={pictures.flash_background_light}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.filters}>{children}</View>
      <BackgroundContext value={background}>
        <RankingPodium members={best.filter(isMember)} />
      </BackgroundContext>
      <View style={styles.edge} />
    </View>
  );
}

const RADIUS = 25;

const styles = StyleSheet.create({
  stage: { gap: 14, overflow: 'hidden', paddingTop: 12 },
  filters: {
    backgroundColor: colors.white,
    borderRadius: 15,
    marginHorizontal: GUTTER,
  },
  edge: {
    backgroundColor: colors.white,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    height: RADIUS + 1,
    // Overlaps by a pixel: rounding could leave a line of the stage visible.
    marginBottom: -1,
    marginTop: -14,
  },
});
