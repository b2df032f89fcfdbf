import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { shades } from './shades';

const STARS = [1, 2, 3, 4, 5];
const SIZE = 50;

type StarInputProps = {
  /** What is rated, for screen readers. */
  label: string;
  /** Stars given. 0: not rated yet. */
  value: number;
  onChange: (stars: number) => void;
};

/** One to five stars to give. */
export function StarInput({ label, value, onChange }: StarInputProps) {
  const { t } = useTexts();
  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      {STARS.map((star) => (
        <Pressable
          key={star}
          role="radio"
          aria-checked={star === value}
          label={t('common_rating', { value: star })}
          size={SIZE}
          onPress={() => onChange(star)}
          pressedStyle={styles.pressed}
        >
          <Icon name="star" size={SIZE} color={star <= value ? colors.defi : shades.tint} filled />
          <Icon name="star" size={SIZE} color={colors.grey} stroke={0.8} style={styles.edge} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'center', flexDirection: 'row', gap: 6 },
  pressed: { transform: [{ scale: 1.15 }] },
  edge: { position: 'absolute' },
});
