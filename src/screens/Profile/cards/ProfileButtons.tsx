/*
 * Shows the log-out button and, next to it, the one to change account when the brand's settings
 * allow it. Both just call back: the caller does the work.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/common/Button';
import { useTexts } from '@/localization/useTexts';
import { useBrand } from '@/theme/useBrand';

type ProfileButtonsProps = { onLogout: () => void; onChangeAccount: () => void };

/** Buttons to log out and, if the company allows it, to change account. */
export function ProfileButtons({ onLogout, onChangeAccount }: ProfileButtonsProps) {
  const { t } = useTexts();
  // Falls back to false, so log-out then stands alone.
  const canChange = useBrand()((settings) => settings.auth.swap_account, false);
  return (
    <View style={styles.row}>
      <Button
        kind="secondary"
        label={t('profile_logout')}
        onPress={onLogout}
        style={styles.button}
      />
      {canChange && (
        <Button
          label={t('profile_change_account')}
          onPress={onChangeAccount}
          style={styles.button}
        />
      )}
    </View>
  );
}

/**
 * A zero basis with equal growth gives both buttons the same width whatever their labels: 150 each
 * in a row of 360. A lone button stops at 250 and is centred.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 20,
    justifyContent: 'center',
    marginTop: 4,
    paddingHorizontal: 20,
  },
  button: { alignSelf: 'stretch', flexBasis: 0, flexGrow: 1, maxWidth: 250, minHeight: 60 },
});
