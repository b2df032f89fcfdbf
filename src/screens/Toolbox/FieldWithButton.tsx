import { StyleSheet, View } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { Input, type InputProps } from '@/components/common/Input';
import type { IconName } from '@/components/common/icons';
import { useButtonColors } from '@/components/common/useButtonColors';
import { colors } from '@/theme/theme';

type FieldWithButtonProps = InputProps & {
  button: { label: string; iconName: IconName; onPress: () => void };
};

/** A text field with a button beside it, to search or to scan. */
export function FieldWithButton({ button, ...field }: FieldWithButtonProps) {
  const main = useButtonColors('primary');
  return (
    <View style={styles.row}>
      <Input
        color={colors.profil}
        backgroundColor={colors.tags}
        placeholderTextColor={colors.grey}
        enterKeyHint="search"
        {...field}
        style={styles.field}
      />
      <FeatherButton {...button} {...main} size={50} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
});
