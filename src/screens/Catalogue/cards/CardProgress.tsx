/*
 * Pins a progress bar to the lower edge of its parent. It is positioned absolutely and takes no
 * room in the layout, so the parent has to keep its own content clear of it.
 */
import { StyleSheet, View } from 'react-native';
import { Progress } from '@/components/common/Progress';
import { shades } from '@/components/common/shades';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** Progress bar at the bottom of a category's card. */
export function CardProgress({ percent }: { percent: number }) {
  const brand = useBrand();
  return (
    <View style={styles.foot}>
      <Progress
        progress={percent}
        height={HEIGHT}
        backgroundColor={shades.chip}
        progressColor={brand((s) => s.general.progressBar, colors.defi)}
        radiusConfig={CORNERS}
      />
    </View>
  );
}

/**
 * Can stand below the component because it is read at render, after the module has loaded.
 */
const HEIGHT = 12;

/**
 * Only the lower corners are round, so the bar's top edge runs straight across.
 */
const CORNERS = {
  borderBottomLeftRadius: 12,
  borderBottomRightRadius: 12,
  borderTopLeftRadius: 0,
  borderTopRightRadius: 0,
};

const styles = StyleSheet.create({ foot: { bottom: 0, left: 0, position: 'absolute', right: 0 } });
