import { StyleSheet, View } from 'react-native';
import { accessibleOnIos } from '@/components/common/accessibleOnIos';
import { Icon } from '@/components/common/Icon';

type MonthsWonProps = { count: number; size: number; color: string };

/** A star for each month that a shop has won. */
export function MonthsWon({ count, size, color }: MonthsWonProps) {
  if (!(count > 0)) return null;
  return (
    <View {...accessibleOnIos} role="img" aria-label={`★ ${count}`} style={styles.stars}>
      {Array.from({ length: count }, (_, at) => `star ${at}`).map((key) => (
        <Icon key={key} name="star" filled size={size} color={color} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
});
