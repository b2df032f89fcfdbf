import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { shades } from './shades';

const SIZE = 40;

type PaginationButtonProps = {
  onPress?: (() => void) | undefined;
  /** The list shows all it has: pressing collapses it. */
  isEnd?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The disc under a list that shows more or fewer items. */
export function PaginationButton({ onPress, isEnd = false, style }: PaginationButtonProps) {
  const { t } = useTexts();
  return (
    <Pressable
      label={isEnd ? t('common_less') : t('common_more')}
      onPress={onPress}
      size={SIZE}
      style={[styles.disc, style]}
    >
      <Icon name={isEnd ? 'minus' : 'plus'} size={SIZE / 1.5} color={colors.profil} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: shades.tint,
    borderRadius: SIZE / 2,
    height: SIZE,
    justifyContent: 'center',
    width: SIZE,
  },
});
