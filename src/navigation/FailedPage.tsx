import { StyleSheet } from 'react-native';
import { Button } from '@/components/common/Button';
import { Image } from '@/components/common/Image';
import { LiveRegion } from '@/components/common/LiveRegion';
import { Title } from '@/components/common/Title';
import { useBackOnline } from '@/components/common/useBackOnline';
import { useConnection } from '@/components/common/useConnection';
import { useTexts } from '@/localization/useTexts';
import { failure } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { back, navigationRef } from './navigate';

export type FailedPageProps = {
  /** Tries again. Called by the button, and automatically once the device is back online. */
  onRetry: () => void;
  /** Called by the button instead of `onRetry`. */
  onPress?: (() => void) | undefined;
};

/** Replaces a screen that has crashed, or whose code couldn't load. */
export function FailedPage({ onRetry, onPress = onRetry }: FailedPageProps) {
  const { t } = useTexts();
  const { isOffline } = useConnection();
  useBackOnline(onRetry);
  const text = t(isOffline ? 'popup_internet' : 'common_error');
  return (
    <LiveRegion text={text} style={styles.page}>
      <Image source={failure} contentFit="contain" style={styles.picture} />
      <Title label={text} />
      <Button label={t('common_retry')} onPress={onPress} />
      {navigationRef.canGoBack() && (
        <Button kind="secondary" label={t('common_back')} onPress={() => back()} />
      )}
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  picture: { height: 96, width: 96 },
  page: {
    alignItems: 'center',
    backgroundColor: colors.white,
    flex: 1,
    gap: 16,
    justifyContent: 'center',
    padding: 30,
  },
});
