import { StyleSheet, View } from 'react-native';
import { LiveRegion } from '@/components/common/LiveRegion';
import { Text } from '@/components/common/Text';
import { useConnection } from '@/components/common/useConnection';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';

const BACK_ONLINE = '#2DAD00';

/** Tell of a lost connection, and of its return. */
export function ConnectionBanners() {
  const { t } = useTexts();
  const { isOffline, isBack } = useConnection();
  const text = isOffline
    ? t('connexion_internet_info')
    : isBack && t('connexion_internet_info_retour');
  return (
    <LiveRegion text={text || undefined}>
      {text && (
        <View style={[styles.banner, isOffline ? styles.offline : styles.back]}>
          <Text style={[styles.text, !isOffline && styles.onGreen]}>{text}</Text>
        </View>
      )}
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 30,
    paddingHorizontal: 10,
    paddingVertical: 5,
  },
  offline: { backgroundColor: colors.black },
  back: { backgroundColor: BACK_ONLINE },
  text: { color: colors.white, fontSize: 13, textAlign: 'center' },
  // White text is illegible on this green.
  onGreen: { color: colors.black },
});
