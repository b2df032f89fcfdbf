import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts, theme } from '@/theme/theme';
import { Icon } from './Icon';
import { Pressable, TOUCH_TARGET } from './Pressable';
import { Spinner } from './Spinner';
import { shades } from './shades';
import { Text } from './Text';

type TrashButtonProps = {
  onDelete: () => void;
  /** Shows a spinner and ignores presses. */
  loading?: boolean;
};

/** Deletes something for good. The first press only asks for confirmation. */
export function TrashButton({ onDelete, loading = false }: TrashButtonProps) {
  const { t } = useTexts();
  const [isAsking, setIsAsking] = useState(false);
  const question = t('toolbox_forms_trash_confirm');

  function press() {
    if (loading) return;
    if (isAsking) onDelete();
    setIsAsking(!isAsking);
  }

  return (
    <Pressable
      label={isAsking ? `${t('common_delete')}. ${question}` : t('common_delete')}
      aria-busy={loading}
      onPress={press}
      style={[styles.button, isAsking && styles.asking]}
    >
      {loading ? (
        <Spinner color={colors.white} on={shades.trash} />
      ) : (
        <Icon name="trash" size={18} color={colors.white} />
      )}
      {isAsking && <Text style={styles.question}>{question}</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: shades.trash,
    borderRadius: TOUCH_TARGET / 2,
    boxShadow: theme.shadow,
    flexDirection: 'row',
    gap: 5,
    height: TOUCH_TARGET,
    justifyContent: 'center',
    minWidth: TOUCH_TARGET,
  },
  asking: { paddingHorizontal: 10 },
  // Large, because white has little contrast on this colour.
  question: { color: colors.white, fontFamily: fonts.gilroy.bold, fontSize: 19 },
});
