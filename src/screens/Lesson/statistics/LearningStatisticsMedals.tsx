import { StyleSheet, View } from 'react-native';
import { CountUp } from '@/components/common/CountUp';
import { Image } from '@/components/common/Image';
import { colors, fonts } from '@/theme/theme';
import { medalsConfig } from '@/utils/medalsConfig';

const ORDER = ['silver', 'gold', 'bronze'] as const;

type LearningStatisticsMedalsProps = {
  /** The share of each kind, in percent of all medals. */
  shares: Record<(typeof ORDER)[number], number>;
};

/** How the colleagues' medals divide into gold, silver and bronze; gold is in the middle. */
export function LearningStatisticsMedals({ shares }: LearningStatisticsMedalsProps) {
  return (
    <View style={styles.row}>
      {ORDER.map((medal) => {
        const { icon, color, fontSize } = medalsConfig[medal];
        const isGold = medal === 'gold';
        const side = isGold ? 104 : 76;
        const disc = isGold ? 84 : 60;
        return (
          <View key={medal} style={styles.medal}>
            <Image source={icon} contentFit="contain" style={{ height: side, width: side }} />
            <View style={[styles.disc, { backgroundColor: color, height: disc, width: disc }]}>
              <CountUp
                from={0}
                value={shares[medal]}
                write={(figure) => `${figure} %`}
                style={[styles.share, { fontSize, lineHeight: fontSize + 6 }]}
              />
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-end', flexDirection: 'row', gap: 18, justifyContent: 'center' },
  medal: { alignItems: 'center', gap: 10 },
  disc: { alignItems: 'center', borderRadius: 50, justifyContent: 'center' },
  share: { color: colors.profil, fontFamily: fonts.montserrat },
});
