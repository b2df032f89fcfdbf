import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Pressable, TOUCH } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { fonts } from '@/theme/theme';

type AllMembersProps = { color: string; isChecked: boolean; onPress: () => void };

/** Picks all colleagues of the own shop at once. */
export function AllMembers({ color, isChecked, onPress }: AllMembersProps) {
  const { t } = useTexts();
  return (
    <Pressable
      namedByContent
      role="checkbox"
      aria-checked={isChecked}
      onPress={onPress}
      style={styles.row}
    >
      <View style={[styles.box, { borderColor: color }]}>
        {isChecked && <Icon name="check" size={18} color={color} />}
      </View>
      <Text style={[styles.label, { color }]}>{t('toolbox_forms_create_all_members')}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, minHeight: TOUCH },
  box: {
    alignItems: 'center',
    borderRadius: 5,
    borderWidth: 1.5,
    height: 24,
    justifyContent: 'center',
    width: 24,
  },
  label: { flexShrink: 1, fontFamily: fonts.gilroy.bold },
});
