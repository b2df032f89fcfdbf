import { StyleSheet } from 'react-native';
import { CheckRow } from '@/components/common/CheckRow';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';

interface NewsletterBoxProps {
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
}

export function NewsletterBox({ isChecked, onChange }: NewsletterBoxProps) {
  const { t } = useTexts();
  return (
    <CheckRow
      label={t('auth_pseudo_newsletter')}
      isChecked={isChecked}
      onPress={() => onChange(!isChecked)}
      color={colors.white}
      backgroundColor={colors.input}
      textStyle={styles.text}
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  row: { marginLeft: 20 },
  text: { fontFamily: fonts.gilroy.light, fontSize: 14 },
});
