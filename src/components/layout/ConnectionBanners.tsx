import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { useConnection } from '@/components/common/useConnection';
import { useIsInFront } from '@/components/common/useIsInFront';
import { useSpoken } from '@/components/common/useSpoken';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';

const BACK_ONLINE = '#2DAD00';

/** Tell of a lost connection, and of its return. */
export function ConnectionBanners() {
  const { t } = useTexts();
  const { isOffline, isBack } = useConnection();
  const news = isOffline ? 'connexion_internet_info' : isBack && 'connexion_internet_info_retour';
  // The pages under this one have banners of their own.
  useSpoken(useIsInFront() && news ? t(news) : undefined);
  return (
    <View aria-live="polite">
      {isOffline && (
        <View style={[styles.banner, styles.offline]}>
          <Text style={styles.text}>{t('connexion_internet_info')}</Text>
        </View>
      )}
      {isBack && (
        <View style={[styles.banner, styles.back]}>
          <Text style={[styles.text, styles.onGreen]}>{t('connexion_internet_info_retour')}</Text>
        </View>
      )}
    </View>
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
  // White can't be read there.
  onGreen: { color: colors.black },
});
