import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { Spinner } from '@/components/common/Spinner';
import { useBackOnline } from '@/components/common/useBackOnline';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';

type VideoStatusProps = { fault: TextKey | undefined; onRetry: () => void };

/** Shown while a video loads, or if it can't be loaded. */
export function VideoStatus({ fault, onRetry }: VideoStatusProps) {
  const { t } = useTexts();
  useBackOnline(() => fault && onRetry());
  const action = { label: t('common_retry'), onPress: onRetry };
  return (
    <View role={fault && 'alert'} style={styles.news}>
      {fault ? (
        <EmptyState
          text={t(fault)}
          on={colors.black}
          action={fault === 'common_gone' ? undefined : action}
        />
      ) : (
        <Spinner size="large" color={colors.white} on={colors.black} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ news: { flex: 1, justifyContent: 'center' } });
