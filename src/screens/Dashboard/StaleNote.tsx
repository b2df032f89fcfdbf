import { StyleSheet, View } from 'react-native';
import { Outcome } from '@/components/common/Outcome';
import { SimpleLink } from '@/components/common/SimpleLink';
import { useConnection } from '@/components/common/useConnection';
import { GUTTER } from '@/components/layout/measures';
import { faultText } from '@/localization/failureText';
import { useTexts } from '@/localization/useTexts';
import type { Failed } from '@/state/framework/operation';
import { colors } from '@/theme/theme';

/** Says that the figures couldn't be updated. Offline, `AppLayout` already says so. */
export function StaleNote({ fault, onRetry }: { fault: Failed; onRetry: () => void }) {
  const { t } = useTexts();
  const { isOffline } = useConnection();
  if (isOffline) return null;
  return (
    <View style={styles.note}>
      <Outcome isGood={false} text={t(faultText(fault))} style={styles.reason} />
      <SimpleLink
        isUnderlined
        fontSize={15}
        color={colors.profil}
        label={t('common_retry')}
        onPress={onRetry}
        linkStyle={styles.retry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 14,
    justifyContent: 'center',
    paddingBottom: 14,
    paddingHorizontal: GUTTER,
  },
  reason: { flexShrink: 1 },
  retry: { alignSelf: 'center' },
});
