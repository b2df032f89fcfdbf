import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/components/common/CheckBox';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';

interface NewsletterBoxProps {
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
}

export function NewsletterBox({ isChecked, onChange }: NewsletterBoxProps) {
  const { t } = useTexts();
  return (
    <View style={styles.row}>
      <CheckBox
        label={t('auth_pseudo_newsletter')}
        isChecked={isChecked}
        onPress={() => onChange(!isChecked)}
        size={20}
        backgroundColor={colors.input}
        color={colors.white}
      />
      <Text style={styles.text}>{t('auth_pseudo_newsletter')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginLeft: 20, width: '90%' },
  text: { color: colors.white, flex: 1, fontFamily: fonts.gilroy.light, fontSize: 14 },
});
