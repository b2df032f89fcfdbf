import { StyleSheet, View } from 'react-native';
import { accessibleOnIos } from '@/components/common/accessibleOnIos';
import { Icon } from '@/components/common/Icon';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';

const STARS = [1, 2, 3, 4, 5];

type StarsProps = {
  /** A rating or an average. */
  value: number | string;
  size?: number;
  /** Colour of the missing stars; undefined: they are left out. */
  restColor?: string;
};

/** A rating of up to five stars. */
export function Stars({ value, size = 14, restColor }: StarsProps) {
  const { t } = useTexts();
  return (
    <View
      {...accessibleOnIos}
      role="img"
      aria-label={t('common_rating', { value })}
      style={styles.row}
    >
      {STARS.map((star) => {
        const color = Number(value) >= star ? colors.defi : restColor;
        return color && <Icon key={star} name="star" filled size={size} color={color} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 3 } });
