import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Title } from '@/components/common/Title';
import { colors } from '@/theme/theme';

/** A rating followed by its star. */
export function RatingTextStar({ children }: { children: string | number }) {
  return (
    <View style={styles.row}>
      <Title label={String(children)} fontSize={18} level={0} />
      <Icon name="star" size={20} color={colors.defi} filled />
    </View>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row', gap: 5 } });
