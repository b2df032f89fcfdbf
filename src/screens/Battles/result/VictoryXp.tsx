import { StyleSheet, View } from 'react-native';
import { Landed } from '@/components/Celebration/Landed';
import { CountUp } from '@/components/common/CountUp';
import { legible } from '@/components/common/legible';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** What a victory brings, on the upper edge of the sheet. */
export function VictoryXp({ xp, isStill }: { xp: number; isStill: boolean }) {
  const brand = useBrand();
  const ground = brand((s) => s.battle.backgroundColor.chip, colors.challenge);
  const color = legible(
    brand((s) => s.battle.color.chip, colors.defi),
    ground,
  );
  return (
    <Landed isFlying={!isStill} style={styles.edge}>
      <View style={[styles.tag, { backgroundColor: ground }]}>
        <CountUp
          value={xp}
          write={(figure) => `+ ${figure} XP`}
          style={[styles.figure, { color }]}
        />
      </View>
    </Landed>
  );
}

const styles = StyleSheet.create({
  edge: { position: 'absolute', top: -24 },
  tag: { borderRadius: 24, minWidth: 120, paddingHorizontal: 20, paddingVertical: 8 },
  figure: { fontFamily: fonts.montserrat, fontSize: 24, lineHeight: 32, textAlign: 'center' },
});
